using static Brondelix.Engine.PadElement;

/// Heroes change their form on ground that moves.
public class OnAFerry : RosterTest
{
    [Fact]
    public void AFormAndItsHeroMoveOnWithTheFerry()
    {
        Join(1, 2);
        SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(SkillType.powerUpBorrak, 0);
        var ferry = Scenes.FindFirst<Shuttle>().Transform;
        Until(() => ferry.Position.X > Brondelix.Content.RosterYard.GapFrom + 13);
        foreach (var hero in Living) hero.SetPosition(new(ferry.Position.X, Floor + 1, 0));
        Wait(0.4f);
        HeroOf(2).FightP.CurrentPowerUpRessource = 100;
        pads[2].Press(RightTrigger);
        for (int frame = 0; frame < 200; frame++)
        {
            Wait(1 / 60f);
            if (frame == 130) HeroOf(2).GoOutOfTransformation();
            Assert.True(HeroOf(2).GetPosition().Y > Floor - 1 && MathF.Abs(HeroOf(2).GetPosition().X - ferry.Position.X) < 9, $"{HeroOf(2).Name} at {HeroOf(2).GetPosition()} in frame {frame}, the ferry at {ferry.Position}");
            if (frame == 100) Assert.True(HeroOf(2).isTransformation);
        }
        Assert.False(HeroOf(2).isTransformation);
    }
}
