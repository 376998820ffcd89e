// A player's hero can make way for another character: a transformation, a child, or an enemy under control.
public partial class Custom2DController
{
    readonly List<Behaviour> behaviourBuffer = new();

    /// The hero that drives this character.
    public PlayerControllerCustom ControllingPlayer { get; set; }

    public bool WillControlNpc() => Is(StateNames.Control) && !Invisible;

    public bool IsInPowerUp() =>
        Is(StateNames.PowerUp) || isTransformation && stateMachine != null && stateMachine is not PlayerStateMachine_InflatablePig;

    // None while a change is under way.
    TransformationManager RestingTransformations
    {
        get
        {
            if (!GetIsPlayer() || PlayerController == null) return null;
            var manager = PlayerController.TransformationManager;
            return manager == null || manager.IsInTransitionTransform_In || manager.IsInTransitionTransform_Out ? null : manager;
        }
    }

    bool IsTransformed => PlayerController != null && PlayerController.TransformationManager.Is(out var manager) && manager.IsTransformed;

    public void GoInTransformation()
    {
        if (RestingTransformations.Is(out var manager) && !manager.IsTransformed) manager.EffectiveStartTransitionIN();
    }

    public void GoOutOfTransformation()
    {
        if (RestingTransformations.Is(out var manager) && manager.IsTransformed) manager.EffectiveStartTransitionOUT(null, false);
    }

    /// Answers the hero himself.
    public Custom2DController GoOutOfTransformationInstant()
    {
        var manager = PlayerController.TransformationManager;
        manager.EffectiveStartTransitionOUT(null, true);
        manager.IsInTransitionTransform_Out = true;
        manager.EffectiveEndTransitionOUT();
        return manager.Controllers[0];
    }

    public void DesactivateAllForHidingTransformOrControl()
    {
        Hidden = true;
        SwitchAll(false);
        Invisible = true;
    }

    public void ActivateAllForShowingTransformOrControl()
    {
        Hidden = false;
        SwitchAll(true);
        Invisible = false;
    }

    // Itself included.
    void SwitchAll(bool on)
    {
        behaviourBuffer.Clear();
        GetAll(behaviourBuffer);
        foreach (var each in behaviourBuffer) each.Enabled = on;
        SwitchChildren(Object, on, except: on ? "GhostCollider" : null);
        ShowMesh(on);
        if (fluidEffectorGameObject != null) fluidEffectorGameObject.Active = on;
        SetFXEmitterActive(on);
    }

    public void SetIsInvisible()
    {
        Invisible = true;
        EventManager.SendMessage(CustomMessage.RefreshPlayerList);
    }

    protected static void FollowWithCamera(Custom2DController from, Custom2DController to)
    {
        if (PlayerCamera.singleton.Is(out var camera)) camera.UpdatePlayerTarget(from, to);
    }
}
