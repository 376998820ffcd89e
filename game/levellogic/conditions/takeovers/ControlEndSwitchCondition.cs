/// Reports when a hero stops steering an enemy that came from this condition's spawners.
/// The condition must already be enabled when the hero takes over the enemy.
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
