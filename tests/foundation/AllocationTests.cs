public class AllocationTests : GameTest
{
    class Machine : StateMachine
    {
        public override void DoItOnlyOnce()
        {
            base.DoItOnlyOnce();
            if (rootState.Childstates.Count > 0) return;
            rootState.AddChild(new State(), "A");
            rootState.AddChild(new State(), "B");
        }

        public override void StartStateMachine() => InitStateMachine("A", null);
    }

    [Fact]
    public void Play_allocates_nothing()
    {
        var home = new SceneObject();
        home.Add<DelayableManager>();
        home.Add<TavikTimerManager>();
        home.Add<EventManager>();
        var machine = home.Add<Machine>();
        TavikTimer.Init(machine, 0.1f, true);
        var template = SceneObject.Template("Spark");
        int heard = 0;
        Action<object> hear = _ => heard++;
        Action call = () => heard++;
        var list = new List<Vector2> { new(1, 2), new(3, 4) };
        EventManager.AddListener(CustomMessage.PlayerAttack, hear);

        void Frame()
        {
            machine.TransitionTo(machine.IsStateActive("A") ? "B" : "A");
            machine.TransitionToPreviousState();
            EventManager.SendMessage(CustomMessage.PlayerAttack);
            TavikUtility.RunAfter(call, 0.05f);
            PrefabPool.Release(PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity));
            if (list.IndexOfCustom(new Vector2(3, 4)) == 1) heard++;
            GameLoop.RunFrame(0.02);
        }

        for (int i = 0; i < 50; i++) Frame();
        Assert.Equal(0, Allocated.By(() =>
        {
            for (int i = 0; i < 100; i++) Frame();
        }));
        Assert.InRange(heard, 430, 450);
    }
}
