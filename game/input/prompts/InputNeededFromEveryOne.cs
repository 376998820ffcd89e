/// One button on the HUD that all heroes must hammer against the clock. Levels and bosses start and stop it by message.
public partial class InputNeededFromEveryOne : Behaviour
{
    public const bool ONLY_ONE_ICON = true;

    static readonly PerPlayerQTEParam defaultPerPlayerParameters = new();

    InputNeededFromEveryOne_Parameters parameters;
    readonly Dictionary<Custom2DController, int> inputDone = new();
    readonly HashSet<Custom2DController> finishedAllInputs = new();
    readonly List<InputHandler> blocked = new();
    List<Custom2DController> movableControllers, invisibleControllers;
    bool allSuccessDone;
    float startedSince;                                         // seconds since the start
    int neededInputs, inputsDone;                               // presses of all heroes together: needed, and done so far

    public bool started { get; private set; }

    static ReadOnlyView<Custom2DController> Heroes => PlayerNetSpawner.PlayedHeroes;
    PerPlayerQTEParam PerPlayerParameters => parameters.perPlayerQTEParam ?? defaultPerPlayerParameters;
    InputType Button => InputHandler.ActionToInputType(Input.Action(parameters.actionNeeded), false);
    bool EndsEarly => parameters.cutQTEAfterRatioOfSuccess >= 0;

    public override void OnEnabled()
    {
        EventManager.AddListener(CustomMessage.InputFromEveryOneNeeded, StartInputFromEveryOneNeeded);
        EventManager.AddListener(CustomMessage.StopInputFromEveryOne, StopInputFromEveryOneNeeded);
        EventManager.AddListener(CustomMessage.CinematicStart, CinematicStart);
    }

    public override void OnDisabled()
    {
        EventManager.RemoveListener(CustomMessage.InputFromEveryOneNeeded, StartInputFromEveryOneNeeded);
        EventManager.RemoveListener(CustomMessage.StopInputFromEveryOne, StopInputFromEveryOneNeeded);
        EventManager.RemoveListener(CustomMessage.CinematicStart, CinematicStart);
        StopInputFromEveryOneNeeded(null);
    }

    public bool AsksFor(int action) => started && parameters.actionNeeded == action;

    public void StartInputFromEveryOneNeeded(object payload)
    {
        allSuccessDone = false;
        StopInputFromEveryOneNeeded(null);
        if (payload is not InputNeededFromEveryOne_Parameters) TavikDebug.DebugLogAssertion("parameter is not the good type in InputNeededFromEveryOne");
        if (payload is not InputNeededFromEveryOne_Parameters order || Heroes.Count == 0) return;

        (parameters, started, startedSince) = (order, true, 0);
        (neededInputs, inputsDone) = (order.numberOfInputsNeeded * Heroes.Count, 0);
        inputDone.Clear();
        finishedAllInputs.Clear();
        if (order.disableAllInputsOfPlayers)
        {
            CinematicManager.PlayersWillNeverMove(ref movableControllers);
            CinematicManager.CanSpawnPlayers(false);
            CinematicManager.MakeAllPlayerInvisible(ref invisibleControllers);
        }
        if (order.disableNeededInput) blocked.AddRange(Heroes.Where(static hero => hero != null).Select(static hero => hero.inputHandler));
        SetInputBlock(DisabledType.high);
        ShowIcon();
    }

    public void StopInputFromEveryOneNeeded(object payload)
    {
        if (!started) return;
        started = false;
        if (!allSuccessDone && iconAnimator != null) iconAnimator.SetTrigger("FadeOut");
        SetInputBlock(DisabledType.none);
        blocked.Clear();
        if (!parameters.disableAllInputsOfPlayers) return;
        CinematicManager.PlayersWillMove(ref movableControllers);
        CinematicManager.MakeAllPlayerVisibleAgain(ref invisibleControllers);
        invisibleControllers.Clear();
        CinematicManager.CanSpawnPlayers(true);
    }

    void SetInputBlock(DisabledType level)
    {
        foreach (var inputs in blocked)
            if (inputs != null) inputs.SetDisabledInputValue(Button, level);
    }

    public override void OnFrame()
    {
        PlaceIcon();
        if (!started || PauseManager.IsTimePaused) return;
        int turns = ShownButtonIndex;
        startedSince += Clock.Delta;
        if (ShownButtonIndex != turns && !CinematicManager.isInCinematic) ShowButton();     // not during a cutscene, which has hidden the button: this would bring it back
        if (startedSince > parameters.maxTimeToReact) EndOnTimeout();
        else if (parameters.separatedForEachPlayer) EndIfEnoughFinished();
        else if (inputsDone >= neededInputs) End(won: true);
        for (int i = 0; started && i < Heroes.Count; i++) Count(Heroes[i]);
    }

    float ShareDone
    {
        get
        {
            int done = 0;
            foreach (var hero in Heroes)
                if (finishedAllInputs.Contains(hero)) done++;
            return done == 0 ? 0 : done / (float)Heroes.Count;
        }
    }

    void EndOnTimeout()
    {
        float share = parameters.separatedForEachPlayer ? ShareDone : 0;
        if (parameters.separatedForEachPlayer)
            foreach (var hero in Heroes.ToArray())
            {
                bool isDone = finishedAllInputs.Contains(hero);
                if (!isDone || PerPlayerParameters.delayToEndofAllPlayer && !EndsEarly) ActivateOutcome(hero, isDone);
            }
        End(won: share > 0 && share >= parameters.neededPlayerCountRatio);
    }

    void EndIfEnoughFinished()
    {
        float share = ShareDone;
        if (allSuccessDone || share == 0) return;
        if (EndsEarly && share >= parameters.cutQTEAfterRatioOfSuccess)
        {
            foreach (var hero in Heroes.Except(finishedAllInputs).ToArray()) ActivateOutcome(hero, won: !parameters.actionOtherPlayerCutQTEisFail);
            End(won: true);
        }
        else if (share == 1)
        {
            allSuccessDone = true;
            PlayIcon("InputDone");
            if (!PerPlayerParameters.delayToEndofAllPlayer) End(won: true);
        }
    }

    void Count(Custom2DController hero)
    {
        if (hero == null || hero.stateMachine.IsStateActive(StateNames.PowerUp)) return;
        if (parameters.separatedForEachPlayer && finishedAllInputs.Contains(hero)) return;
        if (!hero.inputHandler.IsInputConditionRespected(parameters.actionNeeded, parameters.axisParam, InputBehaviorType.Down)) return;
        if (hero.isTransformation)
        {
            hero.GoOutOfTransformationInstant();                // the transformation can't take part; from the next press on, the hero can
            return;
        }
        inputsDone++;
        ShowMissingPresses();
        if ((inputDone[hero] = inputDone.GetValueOrDefault(hero) + 1) < parameters.numberOfInputsNeeded) return;
        finishedAllInputs.Add(hero);
        if (EndsEarly || !PerPlayerParameters.delayToEndofAllPlayer) ActivateOutcome(hero, won: true);
    }

    void ActivateOutcome(Custom2DController hero, bool won)
    {
        if (hero == null) return;
        foreach (var activable in (won ? PerPlayerParameters.toActivateIfSuccess : PerPlayerParameters.toActivateIfFail) ?? [])
        {
            if (activable == null) continue;
            if (activable is ReferenceActivable aimed) aimed.references = [hero.Object];
            activable.Activate();
        }
    }

    // The outcome may start the next prompt, so this one stops first.
    void End(bool won)
    {
        var order = parameters;
        StopInputFromEveryOneNeeded(null);
        if (won) PlayIcon("InputDone");
        (won ? order.toRunIfSuccess : order.toRunIfFail)?.Invoke();
        foreach (var activable in (won ? order.toActivateIfSuccess : order.toActivateIfFail) ?? [])
            if (activable != null) activable.Activate();
    }
}
