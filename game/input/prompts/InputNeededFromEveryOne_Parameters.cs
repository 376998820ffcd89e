/// What all heroes are asked to press, how often and how soon, and what comes of it.
public class InputNeededFromEveryOne_Parameters
{
    public int actionNeeded;
    public int numberOfInputsNeeded;                            // of each hero
    public float maxTimeToReact;                                // seconds
    public Transform neededInputGraphicPosition;                // in the level
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
    public Action toRunIfSuccess, toRunIfFail;
    public bool disableAllInputsOfPlayers;                      // they stand still meanwhile
    public bool separatedForEachPlayer;                         // else the presses of all are added up
    public PerPlayerQTEParam perPlayerQTEParam;
    public bool disableNeededInput = true;                      // their own states don't hear the button
    public float neededPlayerCountRatio;                        // of the heroes, who must be done when the time is up
    public AxisInputParameters axisParam;                       // only for a stick
    public float cutQTEAfterRatioOfSuccess = -1;                // from 0 on: the share of the heroes that ends it early
    public bool actionOtherPlayerCutQTEisFail = true;           // for the others
    public InputVisual.GlyphEntry.GlyphType glyphType;
}

/// What comes of it for each hero by himself.
public class PerPlayerQTEParam
{
    public bool delayToEndofAllPlayer = true;                   // successes wait until the time is up
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
}
