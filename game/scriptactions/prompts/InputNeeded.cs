using static InputVisual.GlyphEntry;

namespace ScriptActions;

/// One step of a quick-time event: what each hero has to press, and how often.
public class InputNeeded
{
    const float HalfPushed = 0.5f;
    const int FailedMark = -1;                                  // stands for a hero who has failed, in place of his number of presses

    public int actionsNeeded = 1 << (int)InputType.grab;        // a bit for each input that counts
    public int inputCountRequired = 1;
    public int wrongActions;                                    // a bit for each input that is a mistake
    public float axisValue;                                     // how far a stick must be pushed to the right or up; 0: half the way
    public GlyphType glyphType;

    // Heroes about whom the script hasn't got an event yet.
    [NotStored] public readonly Queue<Custom2DController> rightInputPlayers = new(), wrongInputPlayers = new(), successfulPlayers = new();
    readonly Dictionary<Custom2DController, int> playersInputs = new();         // each hero's number of presses
    List<int> rightInputs, wrongInputs;
    AxisInputParameters axisParameter;

    public InputNeeded() { }
    public InputNeeded(InputType action, int times) => (actionsNeeded, inputCountRequired) = (1 << (int)action, times);

    public List<int> RightInputs => rightInputs ??= GetInputs(actionsNeeded);
    public List<int> WrongInputs => wrongInputs ??= GetInputs(wrongActions);

    public bool HasNewInput => rightInputPlayers.Count + wrongInputPlayers.Count + successfulPlayers.Count > 0;
    public bool Succeeded(Custom2DController player) => playersInputs.GetValueOrDefault(player) >= inputCountRequired;
    public bool Failed(Custom2DController player) => playersInputs.GetValueOrDefault(player) == FailedMark;
    public bool IsActive(Custom2DController player) => !Succeeded(player) && !Failed(player);

    public bool AnyIsActive(List<Custom2DController> players)
    {
        foreach (var player in players)
            if (IsActive(player)) return true;
        return false;
    }

    public bool AnySucceeded(List<Custom2DController> players)
    {
        foreach (var player in players)
            if (Succeeded(player)) return true;
        return false;
    }

    /// The inputs whose bits are set.
    public static List<int> GetInputs(int actions)
    {
        var inputs = new List<int>();
        for (int input = 0; input < 32; input++)
            if ((actions >> input & 1) != 0) inputs.Add(input);
        return inputs;
    }

    public void Reset()
    {
        rightInputPlayers.Clear();
        wrongInputPlayers.Clear();
        successfulPlayers.Clear();
        playersInputs.Clear();
    }

    public void Update(List<Custom2DController> players)
    {
        if (players is null)
        {
            TavikDebug.DebugLogError("Update InputNedded nullref");
            return;
        }
        try
        {
            foreach (var player in players)
                if (player != null) CheckPlayerInput(player);
        }
        catch (Exception error) { TavikDebug.DebugLogError(error.Message); }
    }

    public void CheckPlayerInput(Custom2DController player)
    {
        if (!IsActive(player)) return;
        if (UsedInputs(player, RightInputs))
        {
            rightInputPlayers.Enqueue(player);
            if ((playersInputs[player] = playersInputs.GetValueOrDefault(player) + 1) >= inputCountRequired) successfulPlayers.Enqueue(player);
        }
        else if (UsedInputs(player, WrongInputs)) wrongInputPlayers.Enqueue(player);
    }

    /// Asks the device itself, so that presses count even while they are blocked in play.
    public bool UsedInputs(Custom2DController player, List<int> inputs)
    {
        foreach (int input in inputs)
            if (player.inputHandler.IsInputConditionRespected((InputType)input, GetAxisParameter(input), InputBehaviorType.Down)) return true;
        return false;
    }

    public AxisInputParameters GetAxisParameter(int input) => !InputHandler.IsAxisInput((InputType)input) ? null
        : axisParameter ??= new(axisValue > 0 ? axisValue : HalfPushed);

    public void PlayerFails(Custom2DController player) => playersInputs[player] = FailedMark;

    /// A hero who comes back later starts from zero.
    public void Forget(Custom2DController player) => playersInputs.Remove(player);

    /// Blocks these inputs for the hero's own moves, or frees them again.
    public void Block(Custom2DController player, DisabledType level)
    {
        foreach (int input in RightInputs) player.inputHandler.SetDisabledInputValue((InputType)input, level);
        foreach (int input in WrongInputs) player.inputHandler.SetDisabledInputValue((InputType)input, level);
    }
}
