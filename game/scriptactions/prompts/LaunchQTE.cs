namespace ScriptActions;

/// A quick-time event: step by step, each hero has to press what the glyph shows. The script hears of every press, one event a frame.
/// It may leave the state to answer one, and come back to it: the quick-time event goes on meanwhile.
public class LaunchQTE : ScriptAction
{
    public enum DisableInputs { None = 0, NeededInput = 1, AllInputs = 2 }

    public ScriptVariable<List<SceneObject>> players = new();               // who takes part, looked up each frame; when not given, everybody
    public ScriptVariable<SceneObject> storePlayer = new();                 // whom an event is about
    public ScriptEvent onInputRight, onInputWrong, onPlayerInputSuccess;    // a press, and the last one that the step needs
    public ScriptEvent onPlayerSuccess, onPlayerFailure, onQTEEnd;
    [Needed] public InputNeeded[] inputs = [];
    public ScriptVariable<float> inputDuration = new();                     // seconds for each step
    public ScriptVariable<float> timeBetweenInputs = new();                 // seconds of that in which it doesn't listen yet
    public DisableInputs disableInputs;                                     // what the heroes can't do meanwhile
    public bool waitFullDuration;                                           // no step ends before its time
    public bool wrongInputFailsQTE, stopOnFirstSuccess;
    public ScriptVariable<SceneObject> glyphGameObject = new();

    readonly Queue<Custom2DController> successfulPlayers = new(), failedPlayers = new();
    List<Custom2DController> playerList = new(), newcomers = new();
    float startTime = -1, downTime;                                         // seconds; -1: it doesn't run
    int inputIdx = -1;
    SceneObject buttonDisplay;
    Routine glyphs;
    bool isAnswered;                                                        // the script leaves the state for an event about a hero

    public InputNeeded Step => inputIdx >= 0 && inputIdx < inputs.Length ? inputs[inputIdx] : null;

    bool IsLastStep => inputIdx == inputs.Length - 1;
    bool IsTimeUp => Clock.Now >= startTime + inputDuration.value;
    bool HasNews => successfulPlayers.Count + failedPlayers.Count > 0 || Step is { HasNews: true };

    public override void OnEnter()
    {
        if (startTime >= 0) return;
        buttonDisplay = InputVisual.InitInputGlyph(ObjectOf(glyphGameObject));
        storePlayer.Store(null);
        if (!BeginNextStep()) End();
        else if (buttonDisplay != null && BitOperations.PopCount((uint)Step.actionsNeeded) == 1) glyphs = Machine.Run(ShowGlyphs());
        downTime = 0;
    }

    public override void OnFrame()
    {
        NoteWhoTakesPart();
        if (TellNews()) return;
        if ((IsTimeUp || IsStepOver()) && !BeginNextStep())
        {
            if (!HasNews) End();
        }
        else if (downTime > 0) downTime -= Clock.Delta;
        else ReadInputs();
    }

    // Left for one of its own events, it goes on, but holds nobody who has done his part. Left for anything else, it is over.
    public override void OnExit()
    {
        if (!isAnswered) CleanUp();
        isAnswered = false;
        InputVisual.ClearGlyph(buttonDisplay);
        if (Step is not { } step || !IsLastStep || playerList.Exists(step.IsBusy)) return;
        Free();
        glyphs.Stop();
    }

    // Or the heroes would keep their blocks.
    public override void OnStop() => CleanUp();

    void End()
    {
        CleanUp();
        Send(onQTEEnd);
    }

    void CleanUp()
    {
        Free();
        playerList.Clear();
        successfulPlayers.Clear();
        failedPlayers.Clear();
        (startTime, inputIdx) = (-1, -1);
        InputVisual.ClearGlyph(buttonDisplay);
    }

    void NoteWhoTakesPart()
    {
        newcomers.Clear();
        if (players.IsNone) newcomers.AddRange(PlayerNetSpawner.SpawnedPlayers);
        else if (players.value is { } given)
            foreach (var each in given)
                if (each != null && each.Get<Custom2DController>().Is(out var hero)) newcomers.Add(hero);
        foreach (var hero in newcomers)
            if (!playerList.Contains(hero)) Block(hero, true);
        foreach (var hero in playerList)
        {
            if (newcomers.Contains(hero)) continue;
            Block(hero, false);
            Step?.Forget(hero);
        }
        (playerList, newcomers) = (newcomers, playerList);
    }

    void Free()
    {
        foreach (var hero in playerList) Block(hero, false);
    }

    void Block(Custom2DController hero, bool isBlocked)
    {
        if (hero == null || Step is null) return;
        if (disableInputs == DisableInputs.NeededInput) Step.Block(hero, isBlocked ? DisabledType.high : DisabledType.none);
        if (disableInputs == DisableInputs.AllInputs) (hero.WillNeverMove, hero.EnableInputs) = (isBlocked, !isBlocked);
    }

    /// One a frame, and of a hero who has gone none.
    bool TellNews()
    {
        var (news, happening) = Step switch
        {
            { rightInputPlayers.Count: > 0 } step => (step.rightInputPlayers, onInputRight),
            { wrongInputPlayers.Count: > 0 } step => (step.wrongInputPlayers, onInputWrong),
            { successfulPlayers.Count: > 0 } step => (step.successfulPlayers, onPlayerInputSuccess),
            _ when waitFullDuration && !IsTimeUp => default,
            _ => successfulPlayers.Count > 0 ? (successfulPlayers, onPlayerSuccess) : (failedPlayers, onPlayerFailure),
        };
        if (news is not { Count: > 0 }) return false;
        var hero = news.Dequeue();
        bool takesPart = playerList.Contains(hero);
        storePlayer.Store(takesPart ? hero.Object : null);
        isAnswered = takesPart && Send(happening);
        return takesPart;
    }

    bool IsStepOver()
    {
        if (Step is null || waitFullDuration && !IsTimeUp) return false;
        return stopOnFirstSuccess && playerList.Exists(Step.HasSucceeded) || playerList.Count > 0 && !playerList.Exists(Step.IsBusy);
    }

    bool BeginNextStep()
    {
        Free();
        if (Step is not null)
        {
            downTime = timeBetweenInputs.value;
            if (IsLastStep) FailWhoIsBusy();
        }
        inputIdx = int.Min(inputIdx + 1, inputs.Length);
        if (Step is null) return false;
        Step.Reset();
        startTime = Clock.Now;
        playerList.Clear();
        return true;
    }

    void ReadInputs()
    {
        if (Step is not { } step) return;
        foreach (var hero in playerList) step.CheckPlayerInput(hero);
        if (IsLastStep)
            foreach (var hero in step.successfulPlayers) successfulPlayers.Enqueue(hero);
        if (wrongInputFailsQTE)
            foreach (var hero in step.wrongInputPlayers) Fail(hero);
        if (stopOnFirstSuccess && playerList.Exists(step.HasSucceeded)) FailWhoIsBusy();
    }

    void FailWhoIsBusy()
    {
        foreach (var hero in playerList)
            if (Step.IsBusy(hero)) Fail(hero);
    }

    void Fail(Custom2DController hero)
    {
        failedPlayers.Enqueue(hero);
        Step.PlayerFails(hero);
    }

    IEnumerator<Wait> ShowGlyphs()
    {
        for (InputType? shown = null; Step is { } step; shown = InputNeeded.FirstOf(step.actionsNeeded))
        {
            if (downTime > 0 || playerList.Count == 0) InputVisual.ClearGlyph(buttonDisplay);
            else if (InputNeeded.FirstOf(step.actionsNeeded) is { } wanted && (shown != wanted || !InputVisual.IsGlyphActive(buttonDisplay)))
            {
                InputVisual.GlyphInfo glyph = default;
                InputVisual.GetGlyph(ref glyph, playerList[0].PlayerInput, wanted, InputHandler.IsAxisInput(wanted), step.glyphType);
                InputVisual.ChangeSpriteAndSize(glyph, buttonDisplay);
            }
            yield return Wait.NextFrame;
        }
    }
}
