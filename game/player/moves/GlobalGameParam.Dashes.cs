// How a dash looks and sounds, and what may follow it.
public partial class GlobalGameParam
{
    // Overridden in content/tuning/GameTuning.cs.
    public float minimumTimeAfterDashToJump = 0.2f;
    public Curve dashColorChangeDuringTime;
    public bool canAlwaysDashDuringAttacks = true;
    public float dashColorChangeEvery = 1;
    [AudioEvent] public string miniAirDash_SoundEvent = "PC_Dash_Mini", airDash_soundEventToPlay = "PC_Dash";
}
