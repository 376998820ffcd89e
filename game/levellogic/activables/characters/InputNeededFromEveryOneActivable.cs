/// Asks all heroes to hammer a button in time, and activates different things depending on whether they succeed.
public class InputNeededFromEveryOneActivable : Activable
{
    public class PerPlayerInputsNeeded
    {
        public int onePlayerInputsNeeded = 1, twoPlayersInputsNeeded = 1, threePlayersInputsNeeded = 1, fourPlayersInputsNeeded = 1;
        public bool copyAll;                        // only a reminder for the level designer: nothing reads it
    }

    public int actionNeeded;
    public bool isAxis;
    public AxisInputParameters axisParam = new();
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool separatedForEachPlayer;             // counts each player's presses separately. The next four fields are only used if this is on
    public float neededPlayerCountRatio;            // share of the players who must be done when the time is up
    public int numberOfInputsNeededPerPlayer;
    public float cutQTEAfterRatioOfSuccess = -1;    // share of the players whose success ends the prompt early; not used if below 0
    public bool actionOtherPlayerCutIsFail;
    public PerPlayerInputsNeeded numberOfInputDependingOnPlayerCount = new();
    public float maxTimeToReact;                    // seconds
    public bool disableAllInputsOfPlayers;
    public bool disableNeededInput = true;          // while the heroes are asked, the button doesn't trigger their own moves
    public Transform positionGraphic;
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
    public PerPlayerQTEParam perPlayerQTEParam = new();

    Routine waiting;                                // waits until there is a hero to ask

    public override void Activate()
    {
        waiting.Stop();
        if (PlayerNetSpawner.PlayedHeroes.Count > 0) AskForPresses();
        else waiting = Run(AskWhenHeroReturns());
    }

    // If all heroes are beaten when this is activated, the players are asked as soon as a hero comes back.
    IEnumerator<Wait> AskWhenHeroReturns()
    {
        yield return Wait.Until(static () => PlayerNetSpawner.PlayedHeroes.Count > 0);
        AskForPresses();
    }

    void AskForPresses() => EventManager.SendMessage(new InputNeededFromEveryOne_Parameters
    {
        actionNeeded = actionNeeded,
        numberOfInputsNeeded = GetInputsCountNeeded(),
        maxTimeToReact = maxTimeToReact,
        toActivateIfFail = toActivateIfFail,
        toActivateIfSuccess = toActivateIfSuccess,
        neededInputGraphicPosition = positionGraphic,
        disableAllInputsOfPlayers = disableAllInputsOfPlayers,
        separatedForEachPlayer = separatedForEachPlayer,
        perPlayerQTEParam = perPlayerQTEParam,
        disableNeededInput = disableNeededInput,
        neededPlayerCountRatio = neededPlayerCountRatio,
        axisParam = isAxis ? axisParam : null,
        cutQTEAfterRatioOfSuccess = cutQTEAfterRatioOfSuccess,
        actionOtherPlayerCutQTEisFail = actionOtherPlayerCutIsFail,
        glyphType = glyphType,
    }, CustomMessage.InputFromEveryOneNeeded);

    public override void Deactivate()
    {
        waiting.Stop();
        EventManager.SendMessage(null, CustomMessage.StopInputFromEveryOne);
    }

    public int GetInputsCountNeeded() => separatedForEachPlayer ? numberOfInputsNeededPerPlayer : PlayerNetSpawner.GetHardWarePlayerCount() switch
    {
        2 => numberOfInputDependingOnPlayerCount.twoPlayersInputsNeeded,
        3 => numberOfInputDependingOnPlayerCount.threePlayersInputsNeeded,
        4 => numberOfInputDependingOnPlayerCount.fourPlayersInputsNeeded,
        _ => numberOfInputDependingOnPlayerCount.onePlayerInputsNeeded,
    };

    /// Sets the presses needed by several players to those needed by one.
    public void CopyAll()
    {
        var counts = numberOfInputDependingOnPlayerCount;
        counts.twoPlayersInputsNeeded = counts.threePlayersInputsNeeded = counts.fourPlayersInputsNeeded = counts.onePlayerInputsNeeded;
    }
}
