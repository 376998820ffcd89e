/// A place where a hero takes another of his forms for nothing, for as long as that lasts.
public abstract class FormSpecificTrigger : CharacterSpecificTrigger
{
    const float PoseShare = 0.95f, ChangeShare = 0.75f;         // of the clips after which he changes, and is wrapped in the effect

    // The figures in force stand in content/things/statues/.
    public float maxFlightHeight = 50;                  // units above it at which he is himself again
    [FxName] public string fxToPlay = "";               // while he changes
    public string newtransformInAnim = "";              // how he shows it, if not as always
    public string transformOutAnim = "";                // and how he comes out of it

    protected float timeAway;                           // seconds
    TransformationManager forms;                        // while he is away
    HeroPose pose;
    bool isAtIt, isAway, spawnedFx;
    (int form, bool costs, bool byButton, bool skips) own;

    /// Among the forms of its hero, counted from 0.
    protected abstract int FormIndex { get; }

    protected virtual void Shape(PlayerControllerCustom form) { }

    /// Each frame that he plays in it. Answers whether that is over.
    protected virtual bool Accompany(PlayerControllerCustom form) => false;

    protected override bool HasOwnAction => true;

    /// As children they have no other forms yet.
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

    // Whoever can't change here after all is let go.
    void Serve(PlayerControllerCustom user)
    {
        if (user.TransformationManager.Is(out var found) && !found.IsBusy) Change(user, found);
        else ResetTrigger();
    }

    // It is free for the next one meanwhile.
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

    /// Nobody stays what only this place keeps him.
    public override void OnDisabled()
    {
        if (forms != null && forms.Object.ActiveInHierarchy && forms.IsBusy) forms.EndNow();
        if (isAway) GiveBack();
        base.OnDisabled();
    }
}
