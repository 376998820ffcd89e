namespace Brondelix.Engine;

/// A handle to a started routine. You can keep it after the routine has ended: it then says that nothing runs.
public readonly record struct Routine
{
    internal readonly int Slot;
    internal readonly int Generation;     // 0: no routine

    internal Routine(int slot, int generation) => (Slot, Generation) = (slot, generation);

    public bool IsRunning => Routines.IsRunning(this);

    /// Whether the handle was ever given a routine.
    public bool IsSet => Generation != 0;

    public void Stop() => Routines.Stop(this);
}
