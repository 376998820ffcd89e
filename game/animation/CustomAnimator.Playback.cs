// Chooses the current frame and puts it on the mesh.
public partial class CustomAnimator
{
    public AnimationData CurrentAnimationData { get; private set; }
    public FrameData currentFrameData { get; private set; }
    public StateInfo stateInfo { get; private set; }
    public List<ClipInfo> clipInfo { get; private set; } = new();
    public string currentAnimName { get; private set; } = "";

    AnimationData lastAnimationDataWithTriangles, lastAnimationDataWithColor;
    FrameData lastFrameDataWithTriangle, lastFrameDataWithColor;
    Mesh editableMesh;                                             // this character's own copy of a frame's mesh, in which points can be moved
    bool meshChanged;                                              // whether that copy is shown

    Action onAnimChange;

    /// Called when another clip begins to show. Each handler is called only once, and then removed.
    public event Action OnAnimChange { add => onAnimChange += value; remove => onAnimChange -= value; }

    public override void OnAnimated() => UpdateFrame();

    public void UpdateFrame()
    {
        if (PauseManager.IsTimePaused && !updateInUnscaledTime) return;
        bool isShown = initDone && (visible || ForceEvenNotVisible());
        if (!isShown)
        {
            if (controller != null) controller.UpdateAnimatorData();       // hits and jumps must end off screen too
        }
        else if (GetCurrentFrameData(timeSinceInit <= INIT_TIME)) ShowFrame();
        timeSinceInit += Clock.Delta;
    }

    /// Call it when a character comes on screen between two frames: it then shows at once what its animator plays now.
    public void ShowCurrentFrame()
    {
        if (!initDone || animator == null) return;
        animator.Advance(0);
        if (GetCurrentFrameData(true)) ShowFrame();
    }

    void ShowFrame()
    {
        if (currentFrameData == null) return;
        if (currentFrameData.verticeCountChange) ShowWholeMesh(currentFrameData);
        else ShowVertices(currentFrameData);
    }

    void ShowWholeMesh(FrameData frame)
    {
        ShowSharedMesh(frame);
        if (HasColors) EditableMesh().SetColors(frame.vertexColor);
        lastFrameDataWithColor = frame;
    }

    void ShowVertices(FrameData frame)
    {
        var frames = CurrentAnimationData.allFramesData;
        int index = frame.lastFrameIndexWithVerticeChange;
        if (index < 0 || index >= frames.Length || frames[index] is not { } whole) return;
        if (whole == lastFrameDataWithTriangle && CurrentAnimationData == lastAnimationDataWithTriangles) MoveVertices(frame.vertices);
        else ShowSharedMesh(whole);                                // shows an earlier pose for one frame; after that, `MoveVertices` brings it up to date

        if (!HasColors) return;
        var colored = frames[frame.lastFrameIndexWithColorChange];
        if (!frame.colorChange && colored == lastFrameDataWithColor && lastAnimationDataWithColor == CurrentAnimationData) return;
        EditableMesh().SetColors(frame.vertexColor);
        lastFrameDataWithColor = colored;
        lastAnimationDataWithColor = CurrentAnimationData;
    }

    bool HasColors => Array.IndexOf(animToSaveVertexColor, currentAnimName) >= 0;

    void ShowSharedMesh(FrameData whole)
    {
        MeshRenderer.SharedMesh = whole.triangleModifiedMesh;
        meshChanged = false;
        lastFrameDataWithTriangle = whole;
        lastAnimationDataWithTriangles = CurrentAnimationData;
    }

    void MoveVertices(HalfVector2[] points)
    {
        var mesh = EditableMesh();
        var vertices = mesh.Vertices;
        int count = Math.Min(points.Length, vertices.Length);
        for (int i = 0; i < count; i++)
        {
            vertices[i].X = HalfHelper.HalfToSingle(points[i].x);
            vertices[i].Y = HalfHelper.HalfToSingle(points[i].y);
        }
        mesh.Changed();
    }

    // Makes room for the skeleton's largest frame before it plays, so that playing allocates no memory.
    void ResizeMesh(AllAnimatorData data)
    {
        if (editableMesh == null) editableMesh = new Mesh { Name = skeletonDataAssetName };
        editableMesh.Resize(data.mostPoints, data.mostCorners, withColors: animToSaveVertexColor.Length > 0);
    }

    /// Frame meshes are shared by all characters of a skeleton, so they are changed only on a copy.
    Mesh EditableMesh()
    {
        if (meshChanged) return editableMesh;
        if (editableMesh == null) editableMesh = new Mesh { Name = skeletonDataAssetName };
        if (MeshRenderer.SharedMesh != null) editableMesh.CopyFrom(MeshRenderer.SharedMesh);
        else editableMesh.Clear();
        MeshRenderer.Mesh = editableMesh;
        meshChanged = true;
        return editableMesh;
    }

    /// Removes all handlers of `OnAnimChange`, because the character goes back to its pool.
    public void RemoveAnimChangeHandlers() => onAnimChange = null;

    /// Takes the mesh away from a character that is hidden or released.
    public void ClearMesh() => ReplaceMesh(null);

    // Shows `mesh`, or nothing if it is null, until the next frame of a clip is shown.
    void ReplaceMesh(Mesh mesh)
    {
        MeshRenderer.SharedMesh = mesh;
        meshChanged = false;
        lastAnimationDataWithTriangles = null;
        lastFrameDataWithTriangle = lastFrameDataWithColor = null;
    }

    string lastMissingClip;             // so that the log mentions it once, not in every frame

    /// False when nothing plays or the playing clip isn't baked.
    bool GetCurrentFrameData(bool forceGet)
    {
        ReadAnimator(forceGet);
        if (clipInfo == null || clipInfo.Count == 0) return false;
        var clip = clipInfo[0];
        string name = AllAnimators.NameOf(clip);
        if (onAnimChange != null && name != currentAnimName)
        {
            TavikDebug.LogAnimData("new anim : " + name);
            var callbacks = onAnimChange;
            onAnimChange = null;
            callbacks();
        }
        currentAnimName = name;

        AnimationData played = null;
        if (!AllAnimators.allAnimators.TryGetValue(skelDataCode, out var skeleton) || !skeleton.data.TryGetValue(name, out played) || played == null)
        {
            CurrentAnimationData = null;
            if (name == lastMissingClip || unreadable.Contains(skeletonDataAssetName)) return false;
            lastMissingClip = name;
            TavikDebug.LogCustomAnimatorError("!#A!" + skelDataCode + " animation data not found : " + name + " (" + (controller != null ? controller.Name : "no controller") + ")");
            return false;
        }
        CurrentAnimationData = played;
        float t = stateInfo.Loops ? stateInfo.NormalizedTime % 1 : Math.Clamp(stateInfo.NormalizedTime, 0, 1);
        int index = (int)(clip.Length / CurrentFrameDuration * t);
        if (index >= 0 && index < played.allFramesData.Length) currentFrameData = played.allFramesData[index];
        return true;
    }

    // Gets the state and the clips of `animator` from the character, or else reads them itself and passes them on to the character.
    void ReadAnimator(bool forceGet)
    {
        if (controller != null && !forceGet)
        {
            controller.UpdateAnimatorData();
            stateInfo = controller.CurrentStateInfo;
            clipInfo = controller.CurrentClipInfo;
            return;
        }
        if (animator == null) return;
        stateInfo = animator.State();
        animator.GetClips(0, clipInfo);
        if (controller == null) return;
        controller.CurrentStateInfo = stateInfo;
        controller.CurrentClipInfo = clipInfo;
    }

    /// Whether the character's mesh is updated even while no camera sees it.
    public bool ForceEvenNotVisible()
    {
        if (forceUpdateEvenNotVisible || timeSinceInit < INIT_TIME || CinematicManager.isInCinematic) return true;
        if (controller == null) return false;
        var machine = controller.stateMachine;
        if (machine != null && (machine.IsStateActive(StateNames.Attack) || machine.IsStateActive(StateNames.FastRunTransition)
            || machine.IsStateActive(StateNames.LD_Specific) || machine.IsStateActive(StateNames.GrabCorner) || machine.IsStateActive(StateNames.Grab))) return true;
        return controller is PlayerControllerCustom player && (player.isTransformation || player.TransformationManager is { } forms
            && (forms.IsInTransitionTransform_Out || forms.IsInTransitionTransform_In));
    }

    /// Returns the seconds into a clip.
    public static float AnimationTime(float normalizedTime, float clipLength, bool loop, bool reversed)
    {
        if (reversed) normalizedTime = 1 - normalizedTime + 2 * (int)normalizedTime;
        float time = normalizedTime * clipLength;
        return !loop && clipLength - time < HALF_FRAME_DURATION ? clipLength : time;
    }
}
