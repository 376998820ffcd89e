/// Pours oil for the next hungry lantern whenever it is switched on. A flying drop switches it on as it arrives.
public class CheckPointLumeOnEnable : Behaviour
{
    public float value = 2.5f;                  // only whole drops count

    public override void OnEnabled()
    {
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.AddCheckpointBonus((int)value);
        PlayerUI.ShowOil();
    }
}
