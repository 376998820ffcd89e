/// An object for certain screen shapes. On all others, it switches itself off at the start.
public class CameraRatioDependant : Behaviour
{
    public const int AllRatios = -1;

    /// <summary>
    /// One bit per shape: 5, binary 101, allows the shapes at indices 0 and 2.
    /// </summary>
    [PossibleRatioMask] public int allPossibleRatiosMask = AllRatios;

    readonly List<int> allPossibleRatios = new();

    public override void OnWake()
    {
        RefreshAllPossibleRatios();
        if (!RespectCurrentRatio()) Object.Active = false;
    }

    public List<int> RefreshAllPossibleRatios()
    {
        // -1 stays negative however far it is shifted, so the loop below would find nothing. It
        // becomes one set bit per shape instead: 7 for three shapes, giving 0, 1 and 2.
        int mask = allPossibleRatiosMask == AllRatios ? (1 << CameraRatioHandler.Instance.allPossibleRatios.Length) - 1 : allPossibleRatiosMask;
        allPossibleRatios.Clear();
        for (int index = 0; mask >> index > 0; index++)
            if ((mask >> index & 1) == 1) allPossibleRatios.Add(index);
        return allPossibleRatios;
    }

    /// <summary>
    /// Reads the list, not the mask, so `RefreshAllPossibleRatios` must run first.
    /// </summary>
    public bool RespectCurrentRatio() => CameraRatioHandler.Instance.RespectCurrentRatio(allPossibleRatios);
}
