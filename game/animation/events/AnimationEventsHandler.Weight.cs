// How clips make a blow felt: the picture shakes, pads rumble, time slows down.
public partial class AnimationEventsHandler
{
    static readonly ShakeCam.ShakeCamPreset[] shakes =
        [ShakeCam.ShakeCamPreset.light, ShakeCam.ShakeCamPreset.normal, ShakeCam.ShakeCamPreset.heavy, ShakeCam.ShakeCamPreset.ultraHeavy];

    /// From 0, the lightest, to 3.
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

    /// By that share, and only when there is somebody to hit.
    public void SlowMotion(float value)
    {
        if (value == 0) ResetTimeScale();
        else if (playerController != null && playerController.EnemyNearPlayer()) TimeManager.SetTimeScale(Math.Clamp(1 - value, 0, 1));
    }

    public void ResetTimeScale() => TimeManager.ResetTimeScale();
}
