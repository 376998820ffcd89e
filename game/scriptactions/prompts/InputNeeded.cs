using static InputVisual.GlyphEntry;

namespace ScriptActions;

/// One step of a quick-time event: what each hero has to press, and how often.
public class InputNeeded
{
    const float HalfPushed = 0.5f;
    const int HasFailed = -1;                                   // in place of a number of presses

    public int actionsNeeded = 1 << (int)InputType.grab;        // a bit for each input that counts
    public int inputCountRequired = 1;
    public int wrongActions;                                    // a bit for each input that is a mistake
    public float axisValue;                                     // how far a stick must be pushed to the right or up; 0 is half
    public GlyphType glyphType;

    // What the script hasn't heard yet.
    [Runtime] public readonly Queue<Custom2DController> rightInputPlayers = new(), wrongInputPlayers = new(), successfulPlayers = new();
    readonly Dictionary<Custom2DController, int> presses = new();
    AxisInputParameters pushed;

    public InputNeeded() { }
    public InputNeeded(InputType action, int times) => (actionsNeeded, inputCountRequired) = (1 << (int)action, times);

    public bool HasNews => rightInputPlayers.Count + wrongInputPlayers.Count + successfulPlayers.Count > 0;
    public bool HasSucceeded(Custom2DController hero) => presses.GetValueOrDefault(hero) >= inputCountRequired;
    public bool IsBusy(Custom2DController hero) => presses.GetValueOrDefault(hero) is var count && count != HasFailed && count < inputCountRequired;
    public void Forget(Custom2DController hero) => presses.Remove(hero);
    public void PlayerFails(Custom2DController hero) => presses[hero] = HasFailed;

    public static InputType? FirstOf(int actions) => actions == 0 ? null : (InputType)BitOperations.TrailingZeroCount(actions);

    public void Reset()
    {
        rightInputPlayers.Clear();
        wrongInputPlayers.Clear();
        successfulPlayers.Clear();
        presses.Clear();
    }

    public void CheckPlayerInput(Custom2DController hero)
    {
        if (!IsBusy(hero)) return;
        if (UsesAny(hero, actionsNeeded))
        {
            rightInputPlayers.Enqueue(hero);
            if ((presses[hero] = presses.GetValueOrDefault(hero) + 1) >= inputCountRequired) successfulPlayers.Enqueue(hero);
        }
        else if (UsesAny(hero, wrongActions)) wrongInputPlayers.Enqueue(hero);
    }

    // The device is asked itself, so that presses count which are blocked in play.
    bool UsesAny(Custom2DController hero, int actions)
    {
        for (int rest = actions; rest != 0; rest &= rest - 1)
        {
            var type = (InputType)BitOperations.TrailingZeroCount(rest);
            if (hero.inputHandler.IsInputConditionRespected(type, InputHandler.IsAxisInput(type) ? pushed ??= new(axisValue > 0 ? axisValue : HalfPushed) : null, InputBehaviorType.Down)) return true;
        }
        return false;
    }

    /// Blocks what counts here for the hero's own moves, or frees it again.
    public void Block(Custom2DController hero, DisabledType level)
    {
        for (int rest = actionsNeeded | wrongActions; rest != 0; rest &= rest - 1)
            hero.inputHandler.SetDisabledInputValue((InputType)BitOperations.TrailingZeroCount(rest), level);
    }
}
