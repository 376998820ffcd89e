/// A statue that gives a hero another form for free, until the hero's flight in that form ends.
public abstract class FormSpecificTrigger : CharacterSpecificTrigger
{
    const float PoseShare = 0.95f, FxStartShare = 0.75f;        // how much of the pose plays before the hero changes; how much of the change plays before the effect shows; both 0 to 1

    // Overridden in content/things/statues/.
    public float maxFlightHeight = 50;                  // units above the statue at which he changes back
    [FxName] public string fxToPlay = "";               // effect while he changes
    public string newtransformInAnim = "";              // animation of the change, if not the usual one
    public string transformOutAnim = "";                // animation of changing back, if not the usual one

    protected float timeTransformed;                    // seconds in the other form
    TransformationManager forms;                        // set while the hero is in the other form
    HeroPose pose;
    bool isPosing, isTransformed, spawnedFx;
    (int form, bool costs, bool byButton, bool skips) own;

    /// Number of the form among those of its hero, counted from 0.
    protected abstract int FormIndex { get; }

    protected virtual void PrepareForm(PlayerControllerCustom form) { }

    /// Runs in each frame that the hero spends in the form. Returns whether the form should end.
    protected virtual bool TryFinishForm(PlayerControllerCustom form) => false;

    protected override bool HasOwnAction => true;

    /// Heroes who are still children have no other forms.
    public override bool IsCorrectCharacter(Custom2DController controller) =>
        base.IsCorrectCharacter(controller) && controller.PlayerController.Is(out var visitor) && visitor.TransformationManager.Is(out var found) && FormIndex + 1 < found.Controllers.Length;

    public override void ActivateTrigger()
    {
        base.ActivateTrigger();
        pose = HeroPose.Begin(controllerTrigger);
        isPosing = true;
    }

    public override void OnFrame()
    {
        base.OnFrame();
        if (PauseManager.IsTimePaused) return;
        isPosing &= triggerActivated;
        if (isPosing && controllerTrigger.Is(out var user) && pose.HasEnded(user, PoseShare)) TransformOrRelease(user);
        else if (isTransformed) UpdateTransformation();
    }

    // Changes the hero's form, or lets him go if he can't change now.
    void TransformOrRelease(PlayerControllerCustom user)
    {
        if (user.TransformationManager.Is(out var found) && !found.IsTransformedOrChanging) BeginTransformation(user, found);
        else ResetTrigger();
    }

    // While the hero is in the other form, the statue counts as not in use.
    void BeginTransformation(PlayerControllerCustom user, TransformationManager found)
    {
        (forms, isTransformed) = (found, true);
        own = (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl, forms.skipTransitionAnimForPlayerWhenOut);
        (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl) = (FormIndex, false, false);
        forms.skipTransitionAnimForPlayerWhenOut |= transformOutAnim != "";
        ReleaseUser();
        (isPosing, triggerActivated, spawnedFx, timeTransformed, myCol.Enabled) = (false, false, false, 0, true);
        PrepareForm(forms.Form);
        user.GoInTransformation();
        forms.Form.Fight.SetCanReceiveDamages(true);
        if (newtransformInAnim != "") user.AnimatorPlay(newtransformInAnim);
    }

    void UpdateTransformation()
    {
        if (forms == null || !forms.IsTransformedOrChanging)
        {
            RestoreForm();
            return;
        }
        var hero = forms.Hero;
        if (!spawnedFx && hero.IsAnimatorStateWithTagActive("Transformation") && hero.GetAnimatorStateTime(modulo: false) > FxStartShare)
        {
            spawnedFx = true;
            FxSpawner.SpawnFx(fxToPlay, hero, null);
        }
        if (!forms.IsTransformed || forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out) return;
        timeTransformed += Clock.Delta;
        if (TryFinishForm(forms.Form) || forms.Form.GetPosition().Y > Transform.Position.Y + maxFlightHeight) forms.Form.GoOutOfTransformation();
    }

    void RestoreForm()
    {
        if (forms != null)
        {
            forms.Form.ResetScale();
            (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl, forms.skipTransitionAnimForPlayerWhenOut) = own;
            if (transformOutAnim != "" && !forms.Hero.IsDead && forms.Hero.Object.ActiveInHierarchy) forms.Hero.AnimatorPlay(transformOutAnim);
        }
        (forms, isTransformed) = (null, false);
        ResetTrigger();
    }

    /// Ends the form if the statue is switched off.
    public override void OnDisabled()
    {
        if (forms != null && forms.Object.ActiveInHierarchy && forms.IsTransformedOrChanging) forms.TransformBackNow();
        if (isTransformed) RestoreForm();
        base.OnDisabled();
    }
}
