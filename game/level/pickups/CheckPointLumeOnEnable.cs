/// Adds oil for the next lantern whenever this component is switched on. In a flying drop of oil, that happens when the drop arrives.
public class CheckPointLumeOnEnable : Behaviour
{
    public float value = 2.5f;                  // drops of oil; fractions are cut off

    /// Creates a light that flies to the oil gauge and adds this much oil there.
    public static void DropOil(Vector3 place, float value) => FxSpawner.SpawnFx(GlobalFxReferences.Current.lumeCheckpoint, place, light =>
    {
        if (light != null && light.Get<CheckPointLumeOnEnable>().Is(out var drop)) drop.value = value;
    });

    public override void OnEnabled()
    {
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.AddCheckpointBonus((int)value);
        PlayerUI.ShowOil();
    }
}
