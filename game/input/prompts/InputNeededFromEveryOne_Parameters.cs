/// The button that all heroes must press, how often and how fast, and what follows.
public class InputNeededFromEveryOne_Parameters
{
    public int actionNeeded;
    public int numberOfInputsNeeded;                            // presses of each hero
    public float maxTimeToReact;                                // seconds
    public Transform neededInputGraphicPosition;                // place in the level where the button is shown
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
    public Action toRunIfSuccess, toRunIfFail;
    public bool disableAllInputsOfPlayers;                      // heroes can't move until the prompt is over
    public bool separatedForEachPlayer;                         // if off, the presses of all heroes are added up
    public PerPlayerQTEParam perPlayerQTEParam;
    public bool disableNeededInput = true;                      // during the prompt, the button doesn't trigger the heroes' own moves
    public float neededPlayerCountRatio;                        // share of the heroes who must be done when the time is up
    public AxisInputParameters axisParam;                       // only for a stick
    public float cutQTEAfterRatioOfSuccess = -1;                // share of the heroes whose success ends the prompt early; not used if below 0
    public bool actionOtherPlayerCutQTEisFail = true;           // an early end counts as a failure for the other heroes
    public InputVisual.GlyphEntry.GlyphType glyphType;
}

/// Settings for each hero's own success or failure, besides the outcome for all heroes together.
public class PerPlayerQTEParam
{
    public bool delayToEndofAllPlayer = true;                   // a hero's success has no effect until the time is up
    public Activable[] toActivateIfSuccess = [], toActivateIfFail = [];
}
