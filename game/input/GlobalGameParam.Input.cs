// Glyphs, prompts and rumble.
public partial class GlobalGameParam
{
    public InputVisual.ControllerEntry currentInputVisualControllers;
    public float inputNeedImageAlpha = 1;
    public bool displayInputGlyph = true;
    public float minimumDmgValueToEnemiesToVibrate = 3, maxClampDmgValueToEnemiesVibration = 10;
    public float VibrationDurationDmgToEnemies = 0.5f, minClampDmgValueToPlayerVibration = 3;
    public float maxClampDmgValueToPlayerVibration = 10, VibrationDurationDmgToPlayer = 0.25f;
}
