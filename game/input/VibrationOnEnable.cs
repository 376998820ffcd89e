/// Rumbles a hero's pads when this object is switched on.
public class VibrationOnEnable : Behaviour
{
    public float value = 0.5f;
    public float duration = 0.5f;                                 // seconds
    public FightCollider takePlayerFromThis;                      // the player whose hero owns this collider
    public int playerIndex;                                       // used if no collider is set
    public bool disableVibrationOnDisable = true;

    /// Waits a frame, because an effect doesn't know its owner before that.
    public override void OnEnabled() => Run(Rumble());

    IEnumerator<Wait> Rumble()
    {
        yield return Wait.NextFrame;
        if (Enabled) Vibration.StartVibration(value, duration, FindPlayer(), true);
    }

    public override void OnDisabled()
    {
        if (disableVibrationOnDisable) Vibration.StopVibration(FindPlayer());
    }

    InputPlayer FindPlayer()
    {
        if (takePlayerFromThis != null && FightComponent.TryGetControllerOwner(takePlayerFromThis.Object).Is(out var owner)) return owner.PlayerInput;
        var slots = PlayerNetSpawner.hardwareController;
        return (uint)playerIndex < slots.Length && slots[playerIndex].activated && slots[playerIndex].spawnedPlayer.Is(out var hero) ? hero.PlayerInput : null;
    }
}
