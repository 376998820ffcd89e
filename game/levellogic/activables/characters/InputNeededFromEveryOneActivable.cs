/// Asks all heroes to hammer a button in time, and sets off one thing or another by how they did.
public class InputNeededFromEveryOneActivable : Activable
{
    public class PerPlayerInputsNeeded
    {
        public int onePlayerInputsNeeded = 1, twoPlayersInputsNeeded = 1, threePlayersInputsNeeded = 1, fourPlayersInputsNeeded = 1;
        public bool copyAll;                        // a note for the designer
    }

    public int actionNeeded;
    public bool isAxis;
    public AxisInputParameters axisParam = new();
    public InputVisual.GlyphEntry.GlyphType glyphType;
    public bool separatedForEachPlayer;             // each has his own count, and the next four say how it ends
    public float neededPlayerCountRatio;            // of the players, who must be done when the time is up
    public int numberOfInputsNeededPerPlayer;
    public float cutQTEAfterRatioOfSuccess = -1;    // from 0 on: the share of the players that ends it early
    public bool actionOtherPlayerCutIsFail;
    public PerPlayerInputsNeeded numberOfInputDependingOnPlayerCount = new();
    public float maxTimeToReact;                    // seconds
    public bool disableAllInputsOfPlayers;
    public bool disableNeededInput = true;          // the button doesn't do its usual work meanwhile
    public Transform positionGraphic;
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
    public PerPlayerQTEParam perPlayerQTEParam = new();

    Routine waiting;                                // for somebody to ask

    public override void Activate()
    {
        waiting.Stop();
        if (PlayerNetSpawner.PlayedHeroes.Count > 0) Ask();
        else waiting = Run(AskWhoComesBack());
    }

    // The last one may be beaten just then.
    IEnumerator<Wait> AskWhoComesBack()
    {
        yield return Wait.Until(static () => PlayerNetSpawner.PlayedHeroes.Count > 0);
        Ask();
    }

    void Ask() => EventManager.SendMessage(new InputNeededFromEveryOne_Parameters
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

    /// More players need as many presses as one.
    public void CopyAll()
    {
        var counts = numberOfInputDependingOnPlayerCount;
        counts.twoPlayersInputsNeeded = counts.threePlayersInputsNeeded = counts.fourPlayersInputsNeeded = counts.onePlayerInputsNeeded;
    }
}
