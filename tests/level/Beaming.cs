using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;

/// Beams burn heroes, and light makes painted things appear or vanish: at any frame rate, with one hero and with four.
public class Beaming : RideTest
{
    const float Full = 100;

    float LifeOf(int one) => party[one].HealthManager.CurrentLife;

    // A beam to the right, at the height of the heroes' chests.
    static ThrowLaser PutLevel(float x, Curve angles = null) => Put(Beams.HotSpot(near: 60).Tuned<ThrowLaser>(t => t.angleDuringTime = angles ?? Curve.Constant(0)), x, 3.5f).Get<ThrowLaser>();

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ABeamShowsASecondBeforeItBurnsAndHitsOnlyTheFirstHero(int rate, int heroes)
    {
        Begin(rate, heroes);
        for (int i = 0; i < heroes; i++) party[i].SetPosition(new(80 + 7 * i, 0.1f, 0));
        PassTime(0.5f);
        var lens = PutLevel(50);
        PassTime(0.9f);
        Assert.True(lens.toEnable.Active && LifeOf(0) == Full);
        PassTime(0.4f);
        Assert.Equal(Full - 4, LifeOf(0));
        PassTime(2.5f);
        Assert.True(LifeOf(0) < Full - 4);
        for (int i = 1; i < heroes; i++) Assert.Equal(Full, LifeOf(i));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void ABeamGoesOutTwoSecondsAfterTheLastHeroHasLeft(int rate)
    {
        Begin(rate, 1);
        var lens = PutLevel(50, Curve.Constant(0.25f));
        party[0].SetPosition(new(80, 0.1f, 0));
        PassTime(1.5f);
        party[0].SetPosition(new(150, 0.1f, 0));
        PassTime(1.6f);
        party[0].SetPosition(new(80, 0.1f, 0));
        PassTime(2);
        Assert.True(lens.toEnable.Active && lens.Transform.Find("Lens/Heat").Object.Active);
        party[0].SetPosition(new(150, 0.1f, 0));
        PassTime(1.9f);
        Assert.True(lens.toEnable.Active);
        PassTime(0.5f);
        Assert.False(lens.toEnable.Active || lens.Transform.Find("Lens/Heat").Object.Active);
    }

    [Theory, InlineData(0.25f, 40), InlineData(0.75f, 10)]
    public void ABoughStopsABeamOnlyFromAbove(float turns, float length)
    {
        Begin(60, 1);
        Put(Template("Bough").OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(20, 1)).With<PlatformEffector>(), 200, 40.5f);
        var lens = Put(Beams.CeilingLens().Tuned<ThrowLaser>(t => (t.angleDuringTime, t.maxLaserDistance) = (Curve.Constant(turns), 40)), 200, turns < 0.5f ? 30 : 51);
        PassTime(1);
        Assert.Equal(length, Vector3.Distance(lens.Transform.Position, lens.Get<AdaptLaser>().target.Position), 0.1f);
    }

    [Fact]
    public void AReversedBeamGoesBackFromWhereItIs()
    {
        Begin(60, 1);
        var lens = Put(Beams.CeilingLens(sweep: 36, seconds: 4), 0, 40).Get<ThrowLaser>();
        PassTime(1);
        float before = lens.currentAngle;
        PassTime(0.1f);
        float way = lens.currentAngle - before;
        var lever = Place("Lever").Add<ChangeLaserCurve>(c => (c.objectLaser, c.newCurveAttack) = (lens, Beams.Sweep(36, turnedRound: true)));
        foreach (bool on in new[] { true, false })
        {
            if (on) lever.Activate();
            else lever.Deactivate();
            float now = lens.currentAngle;
            PassTime(0.2f);
            Assert.InRange((lens.currentAngle - now) * -MathF.CopySign(1, way), 0.5f, 12);
            way = -way;
        }
    }

    static void CastLightRing(float x, float y) => PrefabPool.Instantiate(Brondelix.Content.Torch.MakeLightRing("Ring"), new Vector3(x, y, 0), Quaternion.Identity);

    /// If a second blow put the lamp out, heroes who hammer would only make it flicker.
    [Fact]
    public void ALampThatIsStruckAgainStaysLit()
    {
        Begin(60, 1);
        var paint = new Material("Unlit");
        Put(Template("Painting").With<LitPainting>(p => p.paint = paint), 50, 20);
        CastLightRing(50, 20);
        PassTime(1.5f);
        float reach = paint.GetVector("_Lit").Z;
        CastLightRing(50, 20);
        PassTime(0.2f);
        Assert.Equal(reach, paint.GetVector("_Lit").Z);
        PassTime(2.6f);
        Assert.Equal(1, paint.GetVector("_Lit").W);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void APaintedBoughCarriesHeroesForThreeSeconds(int rate, int heroes)
    {
        Begin(rate, heroes);
        var board = Put(PaintedBoards.Loft().Tuned<Scannable>(Blue), 50, 20).Get<Scannable>();
        PassTime(1.5f);
        Drop(50, 20.3f);
        PassTime(1.2f);
        Assert.All(party, each => Assert.True(each.GetPosition().Y < 5));

        CastLightRing(50, 24);
        PassTime(0.8f);
        Drop(50, 20.5f);
        PassTime(2.2f);
        Assert.All(party, each => Assert.Equal(20, each.GetPosition().Y, 0.4f));
        PassTime(2);
        Assert.All(party, each => Assert.True(each.GetPosition().Y < 5));
        Assert.True(board.IsHidden);

        static void Blue(Scannable s) => (s.startHiden, s.hideWhenReceivingScan, s.autoHideAfterShow, s.autoShowAfterHide) = (true, false, true, false);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void ABoardThatIsSwitchedOffWhileItAppearsIsWholeAfterwards(bool isViolet)
    {
        Begin(60, 1);
        var board = Put(isViolet ? PaintedBoards.Lid() : PaintedBoards.Shelf(), 50, 5).Get<Scannable>();
        PassTime(1);
        board.Hide();
        PassTime(1);
        board.Show();
        PassTime(board.fadeShowTime / 2);
        board.Object.Active = false;
        board.Object.Active = true;
        Assert.Equal(board.showValue, board.otherSpriteRenderers[0].Material.GetFloat(board.shaderParamName));
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void LightRemovesAVioletBoardAndItComesBackUnderNobody(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(PaintedBoards.Loft(), 50, 5);
        PassTime(1);
        Drop(50, 5.5f);
        PassTime(1);
        Assert.All(party, each => Assert.Equal(5, each.GetPosition().Y, 0.4f));
        CastLightRing(50, 8);
        PassTime(1.5f);
        Assert.All(party, each => Assert.Equal(0, each.GetPosition().Y, 0.4f));
        PassTime(4);
        Assert.All(party, each => Assert.Equal(0, each.GetPosition().Y, 0.4f));        // the board came back, but lifted nobody
        Drop(50, 5.5f);
        PassTime(1);
        Assert.All(party, each => Assert.Equal(5, each.GetPosition().Y, 0.4f));
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ASparkHangsThenChasesTheNearestHeroAndGoesOutOnHim(int rate, int heroes)
    {
        Begin(rate, heroes);
        for (int i = 0; i < heroes; i++) party[i].SetPosition(new(50 - 12 * i, 0.1f, 0));
        PassTime(0.5f);
        var spark = PrefabPool.Instantiate(Sparks.Spark("Spark"), new Vector3(70, 8, 0), Quaternion.Identity);
        PassTime(1.4f);
        Assert.Equal(70, spark.Transform.Position.X, 0.1f);
        PassTime(4);
        Assert.False(spark.Active);
        Assert.Equal(Full - 5, LifeOf(0));
        for (int i = 1; i < heroes; i++) Assert.Equal(Full, LifeOf(i));
    }

    [Theory, InlineData(-1f), InlineData(4f)]
    public void ABeamTurnsAfterAHeroAsFarAsItCan(float inertia)
    {
        Begin(60, 1);
        var lens = Put(Beams.HotSpot(near: 60).Tuned<ThrowLaser>(t =>
            (t.laserBehavior, t.laserSpeed, t.speedInertia, t.minAngle, t.maxAngle) = (ThrowLaser.LaserBehavior.followPlayer, 40, inertia, 200, 300)), 50, 30).Get<ThrowLaser>();
        Drop(50, 0.2f);
        PassTime(1);
        float below = lens.currentAngle;
        Assert.Equal(270, below, 6f);
        Drop(90, 0.2f);
        PassTime(0.25f);
        Assert.InRange(lens.currentAngle, below + 2, below + 14);
        PassTime(3);
        Assert.Equal(300, lens.currentAngle, 6f);
    }

    [Fact]
    public void APaintedFoeCantBeHit()
    {
        Begin(60, 1);
        var foe = Put(Dummy.Make(), 50).Get<FightComponent>();
        new SceneObject("Sight", foe.Transform).At(0, 3).OnLayer(Layers.LevelDesign).Tagged("ScanPower").With<CircleCollider>(c => (c.radius, c.IsTrigger) = (2, true));
        foe.Object.Add<Scannable>(s => s.lightFight = foe);
        PassTime(1);
        Assert.False(foe.CanReceiveDamages);
        CastLightRing(50, 12);
        PassTime(0.5f);
        Assert.True(foe.CanReceiveDamages);
    }
}
