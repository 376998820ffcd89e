/// The sounds of a hero's light in the Underworld.
public class PlayerSoulSounds : Behaviour
{
    [AudioEvent] public string onPullElastic = "BB_SL_Flex_In", onElasticJump = "BB_SL_Flex_In";
    [AudioEvent] public string onSoulStartGrowing = "BB_SL_Fly_Start", onSoulFirstStartGrowingOneShot = "GPE_SoulGlider_Inflate", onSoulStopGrowing = "BB_SL_Fly_Stop";
    [AudioEvent] public string onSoulLand = "BB_SL_Imp_Hvy", onSoulCol = "BB_SL_Imp_Lgt";
    public string onSoulShoot_P1 = "BB_SL_Shoot_P1", onSoulShoot_P2 = "BB_SL_Shoot_P2", onSoulShoot_P3 = "BB_SL_Shoot_P3", onSoulShoot_P4 = "BB_SL_Shoot_P4";
    public PlaySoundAndChangeVolume soundDuringSlide;

    /// Each player's shots have a sound of their own.
    public void ShootSound(PlayerControllerCustom controller)
    {
        if (controller == null || controller.underworldSoul == null) return;
        var (name, origin) = controller.playerIdInputs switch
        {
            0 => (onSoulShoot_P1, "soul shoot p1"),
            1 => (onSoulShoot_P2, "soul shoot p2"),
            2 => (onSoulShoot_P3, "soul shoot p3"),
            3 => (onSoulShoot_P4, "soul shoot p4"),
            _ => ("", ""),
        };
        controller.underworldSoul.Sound(name, origin);
    }
}
