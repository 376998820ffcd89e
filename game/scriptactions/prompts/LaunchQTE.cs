namespace ScriptActions;

/// A quick-time event: step by step, each hero has to press what the glyph shows. The script gets an event for every press, one per frame.
/// The script may leave the state to react to an event, and come back. Meanwhile, the time for the step runs on, but presses don't count.
public class LaunchQTE : ScriptAction
{
    public enum DisableInputs { None = 0, NeededInput = 1, AllInputs = 2 }

    public ScriptVariable<List<SceneObject>> players = new();               // heroes who take part, looked up in each frame; not set: everybody
    public ScriptVariable<SceneObject> storePlayer = new();                 // the hero whom an event is about
    public ScriptEvent onQTEEnd, onPlayerSuccess, onPlayerFailure;
    public ScriptEvent onPlayerInputSuccess, onInputRight, onInputWrong;    // the last press that a step needs; each right press; each wrong press
    [Needed] public InputNeeded[] inputs = [];
    public ScriptVariable<float> inputDuration = new();                         // seconds per step
    public ScriptVariable<float> timeBetweenInputs = new();                     // seconds before presses count, at the start of each step but the first
    public ScriptVariable<DisableInputs> disableInputs = DisableInputs.None;    // inputs that don't make heroes act during the event
    public bool waitFullDuration;                                               // no step ends before its time
    public bool wrongInputFailsQTE, stopOnFirstSuccess;
    public ScriptVariable<SceneObject> glyphGameObject = new();

    readonly Queue<Custom2DController> successfulPlayers = new(), failedPlayers = new();        // heroes who have passed or failed, but about whom no event was sent yet
    List<Custom2DController> playerList = new(), nextPlayers = new();
    float startTime = -1, downTime;                                         // time at which the step began, -1 while no quick-time event runs; seconds until presses count
    int inputIdx = -1;
    SceneObject buttonDisplay;
    Routine glyphRoutine;
    bool isScriptInThisState, resumesAfterEvent;                            // the state is active; the script has left it only to react to an event about a hero, and will come back

    public InputNeeded input => inputIdx >= 0 && inputIdx < inputs.Length ? inputs[inputIdx] : null;

    bool IsRunning => startTime >= 0;
    bool IsLastStep => inputIdx == inputs.Length - 1;
    bool timesUp => Clock.Now >= startTime + inputDuration.value;
    bool hasPendingEvents => successfulPlayers.Count + failedPlayers.Count > 0 || input is { HasNewInput: true };
    bool HasActivePlayers => input is not null && input.AnyIsActive(playerList);
    bool IsSettled => IsLastStep && (timesUp || !HasActivePlayers);         // nothing is left to press

    // If the script left this state only to react to an event about a hero, the quick-time event now goes on.
    // In all other cases, a quick-time event whose time is up starts again.
    public override void OnEnter()
    {
        isScriptInThisState = true;
        if (!resumesAfterEvent && timesUp) StopQTE(evt: false);
        resumesAfterEvent = false;
        if (!IsRunning) StartQTE();
        if (IsRunning && !glyphRoutine.IsRunning) glyphRoutine = Machine.Run(ManageGlyph());
    }

    void StartQTE()
    {
        buttonDisplay = InputVisual.InitInputGlyph(ObjectOf(glyphGameObject));
        storePlayer.Store(null);
        if (!NextInput()) StopQTE(evt: true);
        downTime = 0;
    }

    public override void OnFrame()
    {
        RunsEachFrame = IsRunning;
        if (!IsRunning) return;
        UpdatePlayers();
        if (ManageEvents())
        {
            if (!resumesAfterEvent && downTime <= 0) UpdateInputs();        // reads presses in this frame too, or they would be missed
        }
        else if ((timesUp || inputFinished) && !NextInput())
        {
            if (!hasPendingEvents) StopQTE(evt: true);
        }
        else if (downTime > 0) downTime -= Clock.Delta;
        else UpdateInputs();
    }

    // If the script leaves this state only to react to an event about a hero, it comes back, and the heroes stay blocked.
    // Otherwise the heroes are freed.
    public override void OnExit()
    {
        isScriptInThisState = false;
        InputVisual.ClearGlyph(buttonDisplay);
        if (resumesAfterEvent) return;
        glyphRoutine.Stop();
        EnableInputs();
        playerList.Clear();
    }

    // Frees the heroes, or their inputs would stay blocked.
    public override void OnStop() => StopQTE(evt: false);

    void StopQTE(bool evt)
    {
        EnableInputs();
        playerList.Clear();
        successfulPlayers.Clear();
        failedPlayers.Clear();
        (startTime, inputIdx) = (-1, -1);
        InputVisual.ClearGlyph(buttonDisplay);
        if (evt) Send(onQTEEnd);
    }

    void UpdatePlayers()
    {
        nextPlayers.Clear();
        if (players.IsNone)
            foreach (var hero in PlayerNetSpawner.PlayedHeroes) nextPlayers.Add(hero);
        else if (players.value is { } given)
            foreach (var each in given)
                if (each != null && each.Get<Custom2DController>().Is(out var player)) nextPlayers.Add(player);
        foreach (var player in nextPlayers)
            if (!playerList.Contains(player)) ManageInputs(player, false);
        foreach (var player in playerList)
        {
            if (nextPlayers.Contains(player)) continue;
            ManageInputs(player, true);
            input?.Forget(player);
        }
        (playerList, nextPlayers) = (nextPlayers, playerList);
    }

    void EnableInputs()
    {
        foreach (var player in playerList) ManageInputs(player, true);
    }

    void ManageInputs(Custom2DController player, bool enable)
    {
        if (player == null || input is null) return;
        if (disableInputs.value == DisableInputs.NeededInput) input.Block(player, enable ? DisabledType.none : DisabledType.high);
        if (disableInputs.value == DisableInputs.AllInputs) (player.WillNeverMove, player.EnableInputs) = (!enable, enable);
    }

    /// Sends one event per frame, and none about a hero who has gone.
    bool ManageEvents()
    {
        var (news, happening) = input switch
        {
            { rightInputPlayers.Count: > 0 } step => (step.rightInputPlayers, onInputRight),
            { wrongInputPlayers.Count: > 0 } step => (step.wrongInputPlayers, onInputWrong),
            { successfulPlayers.Count: > 0 } step => (step.successfulPlayers, onPlayerInputSuccess),
            _ when waitFullDuration && !timesUp => default,
            _ => successfulPlayers.Count > 0 ? (successfulPlayers, onPlayerSuccess) : (failedPlayers, onPlayerFailure),
        };
        return news is { Count: > 0 } && SendEvent(news.Dequeue(), happening);
    }

    bool SendEvent(Custom2DController player, ScriptEvent happening)
    {
        bool takesPart = playerList.Contains(player);
        storePlayer.Store(takesPart ? player.Object : null);
        resumesAfterEvent = takesPart && Send(happening);
        return takesPart;
    }

    bool inputFinished
    {
        get
        {
            if (input is null || waitFullDuration && !timesUp) return false;
            return stopOnFirstSuccess && input.AnySucceeded(playerList) || playerList.Count > 0 && !HasActivePlayers;
        }
    }

    bool NextInput()
    {
        EnableInputs();
        if (input is not null)
        {
            downTime = timeBetweenInputs.value;
            if (IsLastStep) FailActivePlayers();
        }
        inputIdx = int.Min(inputIdx + 1, inputs.Length);
        if (input is null) return false;
        input.Reset();
        startTime = Clock.Now;
        playerList.Clear();                     // empty, so that `UpdatePlayers` blocks each hero's inputs again, now for the new step
        return true;
    }

    void UpdateInputs()
    {
        if (input is not { } step) return;
        int known = step.successfulPlayers.Count, knownWrong = step.wrongInputPlayers.Count;
        step.Update(playerList);
        foreach (var player in step.successfulPlayers)
            if (--known < 0 && IsLastStep) successfulPlayers.Enqueue(player);
        foreach (var player in step.wrongInputPlayers)
            if (--knownWrong < 0 && wrongInputFailsQTE) Fail(player);
        if (stopOnFirstSuccess && step.AnySucceeded(playerList)) FailActivePlayers();
    }

    void FailActivePlayers()
    {
        foreach (var player in playerList)
            if (input.IsActive(player)) Fail(player);
    }

    void Fail(Custom2DController player)
    {
        failedPlayers.Enqueue(player);
        input.PlayerFails(player);
    }

    // Also runs while the script is in another state. The script may never return to this one, so the heroes are freed once nothing is left to press.
    IEnumerator<Wait> ManageGlyph()
    {
        bool isWanted = buttonDisplay != null && inputs[0].RightInputs.Count == 1;
        while (input is { } step && (isScriptInThisState || !IsSettled))
        {
            if (isWanted) ShowGlyph(step);
            yield return Wait.NextFrame;
        }
        EnableInputs();
        InputVisual.ClearGlyph(buttonDisplay);
    }

    void ShowGlyph(InputNeeded step)
    {
        if (downTime > 0 || playerList.Count == 0) InputVisual.ClearGlyph(buttonDisplay);
        else if (step.RightInputs is [var wanted, ..])
        {
            InputVisual.GlyphInfo glyph = default;
            InputVisual.GetGlyph(ref glyph, playerList[0].PlayerInput, (InputType)wanted, InputHandler.IsAxisInput((InputType)wanted), step.glyphType);
            InputVisual.ChangeSpriteAndSize(glyph, buttonDisplay);
        }
    }
}
