/// Pours oil for the next hungry lantern whenever it is switched on. A flying drop switches it on as it arrives.
public class CheckPointLumeOnEnable : Behaviour
{
    public float value = 2.5f;                  // only whole drops count

    /// A light that flies to a hero, and is worth so much.
    public static void Drop(Vector3 place, float value) => FxSpawner.SpawnFx(GlobalFxReferences.Current.lumeCheckpoint, place, light =>
    {
        if (light != null && light.Get<CheckPointLumeOnEnable>().Is(out var drop)) drop.value = value;
    });

    public override void OnEnabled()
    {
        if (GlobalGameplayManager.singleton.Is(out var manager) && manager.adventureBehavior != null) manager.adventureBehavior.AddCheckpointBonus((int)value);
        PlayerUI.ShowOil();
    }
}
