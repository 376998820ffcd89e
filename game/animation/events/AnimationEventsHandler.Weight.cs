// How clips make a blow felt: the screen shakes, pads rumble, time slows down.
public partial class AnimationEventsHandler
{
    static readonly ShakeCam.ShakeCamPreset[] shakes =
        [ShakeCam.ShakeCamPreset.light, ShakeCam.ShakeCamPreset.normal, ShakeCam.ShakeCamPreset.heavy, ShakeCam.ShakeCamPreset.ultraHeavy];

    /// 0 is the lightest shake, 3 the heaviest.
    public void ShakeCamera(int factorIndex)
    {
        if ((uint)factorIndex < shakes.Length && ShakeCam.ShakeCamInstance.Is(out var camera)) camera.StartCamShake(shakes[factorIndex]);
    }

    public void ShakeCamera(string factorIndex) => ShakeCamera(NumberIn(factorIndex));

    public void VibrationAllControllersExtraSmall() => RumbleAll(0.1f, 0.5f);
    public void VibrationAllControllersSmall() => RumbleAll(0.25f, 0.5f);
    public void VibrationAllControllersMedium() => RumbleAll(0.5f, 0.5f);
    public void VibrationAllControllersStrong() => RumbleAll(1, 1);

    static void RumbleAll(float strength, float seconds)
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.activated && slot.spawnedPlayer.Is(out var hero)) Vibration.StartVibration(strength, seconds, hero.PlayerInput, true);
    }

    /// Slows time down by this share, but only if a foe is near.
    public void SlowMotion(float value)
    {
        if (value == 0) ResetTimeScale();
        else if (playerController != null && playerController.EnemyNearPlayer()) TimeManager.SetTimeScale(Math.Clamp(1 - value, 0, 1));
    }

    public void ResetTimeScale() => TimeManager.ResetTimeScale();
}
