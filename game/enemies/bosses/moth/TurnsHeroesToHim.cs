/// When the boss begins to bow, heroes under his wings turn to him.
/// The wings hide the heroes, so players can't see which way a hero faces, and might strike in the wrong direction.
public class TurnsHeroesToHim : Behaviour
{
    public float reach = 12;                                    // units to either side, as far as his wings hang down

    HandsBowAlong boss;
    bool wasBowing;

    public override void OnWake() => boss = Get<HandsBowAlong>();

    public override void OnFrame()
    {
        bool isBowing = boss.IsBowing();
        if (isBowing && !wasBowing) TurnHeroes();
        wasBowing = isBowing;
    }

    // Turns the heroes as a short push of the stick would, so that players can still turn them back.
    void TurnHeroes()
    {
        float place = Transform.Position.X;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero is PlayerControllerCustom own && own.Object.ActiveInHierarchy && place - own.GetPosition().X is var way && MathF.Abs(way) < reach) own.RecordStickPush(Sign(way));
    }
}
