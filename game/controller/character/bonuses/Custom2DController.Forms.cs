// A player's hero can make way for another character: a transformation, a child, or an enemy under control.
public partial class Custom2DController
{
    readonly List<Behaviour> behaviourBuffer = new(), switchedOffBehaviours = new();
    readonly List<SceneObject> switchedOffChildren = new();

    /// The hero who steers this character.
    public PlayerControllerCustom ControllingPlayer { get; set; }

    public bool WillControlNpc() => IsInState(StateNames.Control) && !Invisible;

    public bool IsInPowerUp() =>
        IsInState(StateNames.PowerUp) || isTransformation && stateMachine != null && stateMachine is not PlayerStateMachine_InflatablePig;

    // Null while a transformation begins or ends.
    TransformationManager TransformationManagerIfIdle
    {
        get
        {
            if (!GetIsPlayer() || PlayerController == null) return null;
            var manager = PlayerController.TransformationManager;
            return manager == null || manager.IsInTransitionTransform_In || manager.IsInTransitionTransform_Out ? null : manager;
        }
    }

    bool IsTransformed => PlayerController != null && PlayerController.TransformationManager.Is(out var manager) && manager.IsTransformed;
    bool IsInTransformation => PlayerController != null && PlayerController.TransformationManager.Is(out var manager) && manager.IsTransformedOrChanging;

    public void GoInTransformation()
    {
        if (TransformationManagerIfIdle.Is(out var manager) && !manager.IsTransformed) manager.EffectiveStartTransitionIN();
    }

    public void GoOutOfTransformation()
    {
        if (TransformationManagerIfIdle.Is(out var manager) && manager.IsTransformed) manager.EffectiveStartTransitionOUT(null, false);
    }

    /// Ends the transformation at once, and returns the hero himself.
    public Custom2DController GoOutOfTransformationInstant() => PlayerController.TransformationManager.TransformBackNow();

    /// Ends a transformation, even one that has only begun, and returns the hero himself. Any other character returns itself.
    public Custom2DController LeaveTransformation() => IsInTransformation ? GoOutOfTransformationInstant() : this;

    public void DesactivateAllForHidingTransformOrControl()
    {
        Hidden = true;
        SetWholeCharacterActive(false);
        Invisible = true;
    }

    public void ActivateAllForShowingTransformOrControl()
    {
        Hidden = false;
        SetWholeCharacterActive(true);
        Invisible = false;
    }

    // Switches all parts of the character off or on again, this component included.
    // Parts that were off before stay off, such as the light that stands for a beaten hero.
    void SetWholeCharacterActive(bool on)
    {
        if (on) SwitchPartsBackOn();
        else SwitchAllPartsOff();
        ShowMesh(on);
        if (fluidEffectorGameObject != null) fluidEffectorGameObject.Active = on;
        SetFXEmitterActive(on);
    }

    void SwitchAllPartsOff()
    {
        behaviourBuffer.Clear();
        GetAll(behaviourBuffer);
        foreach (var each in behaviourBuffer)
        {
            if (each.Enabled) switchedOffBehaviours.AddUniqueList(each);
            each.Enabled = false;
        }
        for (int i = 0; i < Transform.ChildCount; i++)          // by index, because switching a child off may add or remove others
        {
            var child = Transform.Child(i).Object;
            if (child.Active) switchedOffChildren.AddUniqueList(child);
            child.Active = false;
        }
    }

    void SwitchPartsBackOn()
    {
        foreach (var each in switchedOffBehaviours)
            if (each != null) each.Enabled = true;
        foreach (var child in switchedOffChildren)
            if (child != null && child.Transform.Parent == Transform && child.Tag != "GhostCollider") child.Active = true;
        switchedOffBehaviours.Clear();
        switchedOffChildren.Clear();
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
