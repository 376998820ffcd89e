public static class StateMachines
{
    class Walk : State
    {
        public int frames;

        public override void UpdateState()
        {
            base.UpdateState();
            frames++;
        }
    }

    /// A machine with states on three levels. Each state has a frame hook.
    class Machine : StateMachine
    {
        public override void DoItOnlyOnce()
        {
            base.DoItOnlyOnce();
            if (rootState.Childstates.Count > 0) return;
            State ground = new Walk(), move = new Walk();
            rootState.AddChild(ground, "Base");
            ground.AddChild(move, "NormalMovement");
            move.AddChild(new Walk(), "Walk");
            move.AddChild(new Walk(), "Run");
        }

        public override void StartStateMachine() => InitStateMachine("Walk", null);
    }

    static Machine[] Make(int count)
    {
        var machines = new Machine[count];
        for (int i = 0; i < count; i++) machines[i] = new SceneObject().Add<Machine>();
        GameLoop.RunFrame(0.02);
        return machines;
    }

    public static void MeasureFrames()
    {
        Measure.Print("an empty frame", Measure.TimeRounds(() => GameLoop.RunFrame(0.001)));
        Make(1000);
        Measure.Print("a frame with 1,000 machines, three states deep", Measure.TimeRounds(() => GameLoop.RunFrame(0.001)));
    }

    public static void MeasureTags()
    {
        var machine = Make(1)[0];
        int active = 0;
        Measure.Print("asking 1,000 times whether a tag is active", Measure.TimeRounds(() =>
        {
            for (int i = 0; i < 500; i++)
            {
                if (machine.IsStateActive("NormalMovement")) active++;
                if (machine.IsStateActive("EnemyGroundGoToTargetAttackState")) active--;
            }
        }));
        Measure.Print("1,000 transitions", Measure.TimeRounds(() =>
        {
            for (int i = 0; i < 500; i++)
            {
                machine.TransitionTo("Run");
                machine.TransitionTo("Walk");
            }
        }));
    }
}
