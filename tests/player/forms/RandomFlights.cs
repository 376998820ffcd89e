/// Presses random keys while heroes fly, float or are small, and are hit, beaten and interrupted by scenes.
public class RandomFlights : YardTest
{
    const float LongestWait = 30;                   // seconds: beaten players are asked whether to skip the level, and random keys take long to answer

    static readonly KeyCode[] keys = [KeyCode.A, KeyCode.D, KeyCode.D, KeyCode.W, KeyCode.S, KeyCode.Space, KeyCode.Space, KeyCode.J, KeyCode.K, KeyCode.I, KeyCode.O, KeyCode.L, KeyCode.LeftShift, KeyCode.E, KeyCode.Q];

    static int Setting(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out int value) ? value : usual;

    [Fact]
    public void OnlyOneHeroIsShownAndNobodyIsStuck()
    {
        var dice = new Dice(Setting("FORMS_SEED", 7));
        Enter(Rasko, "Clocks");
        var guide = Scenes.FindFirst<YardGuide>();
        string[] stations = ["Clocks", "Fizz", "Folded", "Seedlings"];
        float still = 0;
        for (int beat = 0; beat < Setting("FORMS_MINUTES", 1) * 600; beat++)
        {
            foreach (var key in keys) Release(key);
            if (dice.Chance(0.7f)) Press(keys[dice.Int(0, keys.Length)]);
            if (dice.Chance(0.3f)) Press(keys[dice.Int(0, 5)]);
            if (dice.Chance(0.01f)) guide.GoTo(Array.IndexOf(guide.names, stations[dice.Int(0, stations.Length)]));
            if (CinematicManager.isInCinematic ? dice.Chance(0.1f) : dice.Chance(0.004f))
            {
                if (CinematicManager.isInCinematic) CinematicManager.EffectiveEndCine();
                else CinematicManager.StartFastCinematic(dice.Chance(0.5f), canSkip: false);
            }
            if (Live != null && dice.Chance(0.02f)) Stunner.Stun(Live, 0.3f, 0.3f);
            if (Live != null && dice.Chance(0.004f)) Live.HealthManager.ApplyDamage(999, null);
            if (PauseManager.IsPaused) PlayerUI.Current.PauseUnPause();
            GameLoop.RunFor(0.1);

            var seen = Scenes.FindAll<PlayerControllerCustom>().Where(hero => !hero.Invisible && !hero.IsDead).ToArray();
            bool isStuck = seen.Length != 1 || !seen[0].EnableInputs || seen[0].RigidB2D.Frozen == Freeze.All;
            still = isStuck && !CinematicManager.isInCinematic ? still + 0.1f : 0;
            Assert.True(still < LongestWait, $"after {beat / 10} s: " + string.Join("\n", Scenes.FindAll<PlayerControllerCustom>().Select(hero => $"{hero.Name} invisible {hero.Invisible}, dead {hero.IsDead}, inputs {hero.EnableInputs}, {hero.stateMachine.GetLowestActiveStateTag()}, {hero.Animator.State().Name}"))
                + $" souls {PlayerNetSpawner.DeadSouls.Count}, slot {PlayerNetSpawner.hardwareController[0].playerSubTypeIndex}");
            Assert.True(seen.Length < 2 || CinematicManager.isInCinematic || still < 1, string.Join(", ", seen.Select(hero => hero.Name)));
        }
    }
}
