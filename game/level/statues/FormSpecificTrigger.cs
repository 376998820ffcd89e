/// A statue that gives a hero another form for free, until its flight ends.
public abstract class FormSpecificTrigger : CharacterSpecificTrigger
{
    const float PoseShare = 0.95f, ChangeShare = 0.75f;         // shares of the clips: of the pose, after which he changes; of the change, after which the effect shows

    // Overridden in content/things/statues/.
    public float maxFlightHeight = 50;                  // units above the statue at which he changes back
    [FxName] public string fxToPlay = "";               // effect while he changes
    public string newtransformInAnim = "";              // animation of the change, if not the usual one
    public string transformOutAnim = "";                // animation of changing back, if not the usual one

    protected float timeAway;                           // seconds in the other form
    TransformationManager forms;                        // set while the hero is in the other form
    HeroPose pose;
    bool isAtIt, isAway, spawnedFx;
    (int form, bool costs, bool byButton, bool skips) own;

    /// Number of the form among those of its hero, counted from 0.
    protected abstract int FormIndex { get; }

    protected virtual void Shape(PlayerControllerCustom form) { }

    /// Runs in each frame that the hero spends in the form. Returns whether the form should end.
    protected virtual bool Accompany(PlayerControllerCustom form) => false;

    protected override bool HasOwnAction => true;

    /// Heroes who are still children have no other forms.
    public override bool IsCorrectCharacter(Custom2DController controller) =>
        base.IsCorrectCharacter(controller) && controller.PlayerController.Is(out var visitor) && visitor.TransformationManager.Is(out var found) && FormIndex + 1 < found.Controllers.Length;

    public override void ActivateTrigger()
    {
        base.ActivateTrigger();
        pose = HeroPose.Begin(controllerTrigger);
        isAtIt = true;
    }

    public override void OnFrame()
    {
        base.OnFrame();
        if (PauseManager.IsTimePaused) return;
        isAtIt &= triggerActivated;
        if (isAtIt && controllerTrigger.Is(out var user) && pose.IsOver(user, PoseShare)) Serve(user);
        else if (isAway) Watch();
    }

    // Lets a hero go who can't change now.
    void Serve(PlayerControllerCustom user)
    {
        if (user.TransformationManager.Is(out var found) && !found.IsBusy) Change(user, found);
        else ResetTrigger();
    }

    // Meanwhile, the statue is free for the next hero.
    void Change(PlayerControllerCustom user, TransformationManager found)
    {
        (forms, isAway) = (found, true);
        own = (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl, forms.skipTransitionAnimForPlayerWhenOut);
        (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl) = (FormIndex, false, false);
        forms.skipTransitionAnimForPlayerWhenOut |= transformOutAnim != "";
        LetUserGo();
        (isAtIt, triggerActivated, spawnedFx, timeAway, myCol.Enabled) = (false, false, false, 0, true);
        Shape(forms.Form);
        user.GoInTransformation();
        forms.Form.Fight.SetCanReceiveDamages(true);
        if (newtransformInAnim != "") user.AnimatorPlay(newtransformInAnim);
    }

    void Watch()
    {
        if (forms == null || !forms.IsBusy)
        {
            GiveBack();
            return;
        }
        var hero = forms.Hero;
        if (!spawnedFx && hero.IsAnimatorStateWithTagActive("Transformation") && hero.GetAnimatorStateTime(modulo: false) > ChangeShare)
        {
            spawnedFx = true;
            FxSpawner.SpawnFx(fxToPlay, hero, null);
        }
        if (!forms.IsTransformed || forms.IsInTransitionTransform_In || forms.IsInTransitionTransform_Out) return;
        timeAway += Clock.Delta;
        if (Accompany(forms.Form) || forms.Form.GetPosition().Y > Transform.Position.Y + maxFlightHeight) forms.Form.GoOutOfTransformation();
    }

    void GiveBack()
    {
        if (forms != null)
        {
            forms.Form.ResetScale();
            (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl, forms.skipTransitionAnimForPlayerWhenOut) = own;
            if (transformOutAnim != "" && !forms.Hero.IsDead && forms.Hero.Object.ActiveInHierarchy) forms.Hero.AnimatorPlay(transformOutAnim);
        }
        (forms, isAway) = (null, false);
        ResetTrigger();
    }

    /// Ends the form if the statue is switched off.
    public override void OnDisabled()
    {
        if (forms != null && forms.Object.ActiveInHierarchy && forms.IsBusy) forms.EndNow();
        if (isAway) GiveBack();
        base.OnDisabled();
    }
}
