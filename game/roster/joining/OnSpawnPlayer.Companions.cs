using RaskoToTavikLib;

// Objects that follow a hero from outside his body, so that they don't turn and stretch with him.
public partial class OnSpawnPlayer
{
    bool transformationGameObjectInstanciated;

    /// For each form, whether `TransformSpawnAndLinks` has already made it.
    public bool[] allTransformationGameObjectsInstanciated { get; private set; }

    void MakeForms()
    {
        if (transformationGameObject != null) TransformManagerLinks(CopyBeside(transformationGameObject));
        foreach (var form in allTransformationGameObjects)
        {
            if (form == null) TavikDebug.DebugLogError("Missing transformation GO in list", Object);
            else TransformLinkV2(CopyBeside(form));
        }
    }

    // The copy lives as long as the hero, even while he waits for the next level.
    SceneObject CopyBeside(SceneObject template) => Copy(template, template.Transform.Position, Quaternion.Identity, Transform.Parent);

    public void TransformManagerLinks(SceneObject go)
    {
        var forms = controller.transformationManager = go.Get<TransformationManager>();
        forms.gameObjects.Add(controller.Object);
        forms.UpdateControllers();
        if (controller.HealthManager != null || !go.Get<HealthManager>().Is(out var health)) return;
        controller.HealthManager = health;
        health.controller = controller;
    }

    /// The form shares the hero's life and player, and waits unseen.
    public void TransformLinkV2(SceneObject go)
    {
        if (go == null) return;
        var form = go.Get<PlayerControllerCustom>();
        form.ResetAll();
        if (form.stateMachine != null) form.stateMachine.ResetStateMachine();
        (form.isControllerInUse, form.HealthManager, form.transformationManager) = (false, controller.HealthManager, controller.transformationManager);
        form.transformationManager.gameObjects.Add(go);
        form.transformationManager.UpdateControllers();
        form.UpdatePlayerInput(controller.playerIdInputs);
        if (form.customAnimator != null) form.customAnimator.Sync_FillAnimData();       // otherwise a form that is hidden before it starts would be invisible when it appears later
        form.DesactivateAllForHidingTransformOrControl();
    }

    /// Returns null from the second call on.
    public SceneObject TransformManagerSpawnAndLinks(Vector3 position, string assetId)
    {
        if (transformationGameObjectInstanciated) return null;
        transformationGameObjectInstanciated = true;
        var made = Copy(transformationGameObject, position, Quaternion.Identity);
        TransformManagerLinks(made);
        return made;
    }

    /// Finds the form by its template's name. Returns null for an unknown name, and for a form that was already made.
    public SceneObject TransformSpawnAndLinks(Vector3 position, string assetId)
    {
        allTransformationGameObjectsInstanciated ??= new bool[allTransformationGameObjects.Length];
        int index = Array.FindIndex(allTransformationGameObjects, form => form != null && form.Name == assetId);
        if (index == -1 || allTransformationGameObjectsInstanciated[index]) return null;
        allTransformationGameObjectsInstanciated[index] = true;
        var made = Copy(allTransformationGameObjects[index], position, Quaternion.Identity);
        TransformLinkV2(made);
        return made;
    }

    void MakeFollowingObjects()
    {
        var events = controller.AnimationEventHandler;
        if (shadow != null) controller.shadows = MakeFollowingObjectAtItsDepth(shadow).GetAllBelow<Tavik.Visual.CastShadowModifier>();
        if (audioGo != null && MakeFollowingObjectAtItsDepth(audioGo) is var sounds && events != null) events.eventSound = sounds.Transform;
        if (dialogAudioGo != null && MakeFollowingObjectAtItsDepth(dialogAudioGo) is var voice && events != null) events.dialogEventSound = voice.Transform;
        if (groundCheck != null)
        {
            var probe = MakeFollowingObject(groundCheck, controller.GetPosition());
            (controller.groundCheck, controller.GroundCheckCollider, controller.GroundCheckComp) = (probe.Transform, probe.Get<CircleCollider>(), probe.Get<GroundCheck>());
        }
        foreach (var follower in allFxFollower) FxSpawner.SpawnFx(follower.fxFollower, controller, false, Attach);
        foreach (var other in otherGameObjects) MakeFollowingObject(other, controller.GetPosition());
    }

    SceneObject MakeFollowingObjectAtItsDepth(SceneObject template) => MakeFollowingObject(template, Transform.Position with { Z = template.Transform.Position.Z });

    SceneObject MakeFollowingObject(SceneObject template, Vector3 place)
    {
        var made = Copy(template, place, Quaternion.Identity, controller.relatedGameObject.Transform);
        RaskoToTavikGameObject.RecursiveLink(made.Transform, controller);
        return made;
    }

    void Attach(SceneObject effect)
    {
        if (this != null && controller.AnimationEventHandler.Is(out var events) && effect.Get<Animator>().Is(out var animator))
            (events.attachedFxAnimators ??= new()).Add(animator);
    }
}
