/// Reports when a hero stops steering an enemy that came from this condition's spawners. It must have been enabled when the hero took the enemy over.
public class ControlEndSwitchCondition : TakeOverSwitchCondition
{
    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.StartOfControlNPC, OnStartOfControl);
        EventManager.AddListener(CustomMessage.EndOfControlNPC, OnEndOfControl);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.StartOfControlNPC, OnStartOfControl);
        EventManager.RemoveListener(CustomMessage.EndOfControlNPC, OnEndOfControl);
    }

    public void OnStartOfControl(object sender)
    {
        if (sender is SceneObject enemy) TryRecord(enemy);
    }

    public void OnEndOfControl(object sender)
    {
        if (sender is AI2DController left && controlledEnemies.Remove(left.Object)) OnConditionChanged(true, !triggerOnlyOnce);
    }
}
