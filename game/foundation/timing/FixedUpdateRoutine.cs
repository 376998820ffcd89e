/// Calls back once in every physics step, until the callback sets the routine's `ratio` to 1.
public class FixedUpdateRoutine : SingletonNoEdit<FixedUpdateRoutine>
{
    public class FixedRoutine(Action<TavikUtility.Handle<float>, object> toRun, object parameters)
    {
        public Action<TavikUtility.Handle<float>, object> toRun = toRun;
        public TavikUtility.Handle<float> ratio = new(0);
        public object parameters = parameters;
    }

    static readonly List<FixedRoutine> allRoutines = new();

    public static void AddRoutine(FixedRoutine newRoutine)
    {
        if (newRoutine is not null) allRoutines.Add(newRoutine);
    }

    public static void RemoveRoutine(FixedRoutine toDel)
    {
        if (toDel is not null) allRoutines.Remove(toDel);
    }

    public override void OnPhysicsStep()
    {
        for (int i = 0; i < allRoutines.Count; i++)
        {
            var routine = allRoutines[i];
            if (routine?.toRun is null || routine.ratio.value >= 1) allRoutines.RemoveAt(i--);
            else Step(routine);
        }
    }

    // If a routine throws, it is over, and the others still run.
    static void Step(FixedRoutine routine)
    {
        try { routine.toRun(routine.ratio, routine.parameters); }
        catch (Exception error)
        {
            TavikDebug.DebugLogException(error);
            routine.ratio.value = 1;
        }
    }
}
