/// As he begins to bow, whoever stands under his wings and goes nowhere looks at him: there nobody sees which way a hero faces, and blows would go past him.
public class TurnsHeads : Behaviour
{
    public float reach = 12;                                    // units to either side, as far as his wings hang down

    HandsBowAlong he;
    bool wasBowing;

    public override void OnWake() => he = Get<HandsBowAlong>();

    public override void OnFrame()
    {
        bool isBowing = he.IsBowing();
        if (isBowing && !wasBowing) TurnAll();
        wasBowing = isBowing;
    }

    // As by a push of the stick: one that is really pushed comes after it.
    void TurnAll()
    {
        float place = Transform.Position.X;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero is PlayerControllerCustom own && own.Object.ActiveInHierarchy && place - own.GetPosition().X is var way && MathF.Abs(way) < reach) own.NotePush(Sign(way));
    }
}
