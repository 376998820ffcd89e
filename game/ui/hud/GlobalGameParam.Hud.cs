// The colours of players, and the signs of the HUD.
public partial class GlobalGameParam
{
    public Color[] playersColor = [], teamColors = [];
    // Overridden in content/tuning/GameTuning.cs.
    public Color controllableColor, bossLifeBarBaseColor, bossLifeBarAllyColor, neutralColor = Color.White;
    public bool noArrowOnPlayersInAdventure = true;
    public float portraitVibrationOnHitSpeed = 10, portraitVibrationOnHitDuration = 1;
    public bool displayOutOfCamWarning = true;

    public Color ColorOfPlayer(int hardwareIndex) => playersColor is not null && (uint)hardwareIndex < playersColor.Length ? playersColor[hardwareIndex] : Color.White;
}
