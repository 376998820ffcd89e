/// Reports when a hero takes over an enemy from one of its spawners.
public class ControlStartSwitchCondition : TakeOverSwitchCondition
{
    public override void OnEnabled() => EventManager.AddListener(CustomMessage.StartOfControlNPC, OnEnemyStartControl);
    public override void OnDisabled() => EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnEnemyStartControl);

    public void OnEnemyStartControl(object sender)
    {
        if (sender is not SceneObject enemy) return;
        if (Record(enemy)) OnConditionChanged(true, !triggerOnlyOnce);
        else if (controlledEnemies.Contains(enemy)) OnConditionChanged(true, false);
    }
}
