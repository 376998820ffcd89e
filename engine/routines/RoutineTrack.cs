namespace Brondelix.Engine;

/// The slot that one running routine takes. Slots are reused, oldest first.
/// `Generation` counts the uses, so that an old handle can't be taken for the current routine's.
internal sealed class RoutineTrack(int slot)
{
    public readonly int Slot = slot;
    public int Generation = 1;
    ulong stopped;                              // whether each of the last 64 generations was stopped, one bit each

    public Component? Host;
    public RoutineTrack? Next, Previous;        // neighbours in the host's list of routines

    public IEnumerator<Wait>? Steps;
    public Action? Then;                        // for a routine without steps: called once after a delay
    public readonly Stack<IEnumerator<Wait>> OuterSteps = new(0);
    public List<Routine>? WaitingRoutines;      // routines that go on when this one ends

    public WaitKind Kind;
    public object? Content;
    public double Due;
    public int BegunInFrame;
    public bool IsExecuting, MustStop;

    public Routine Handle => new(Slot, Generation);

    public bool WasStopped(int generation) => (stopped & 1ul << (generation & 63)) != 0;

    public void Free(bool wasStopped)
    {
        ulong bit = 1ul << (Generation & 63);
        stopped = wasStopped ? stopped | bit : stopped & ~bit;
        Generation++;
        (Host, Steps, Then, Content) = (null, null, null, null);
        OuterSteps.Clear();
        IsExecuting = MustStop = false;
    }
}
