/// The hero soon faces the way that was pressed last, even if a jump, a dash or a hit interrupts his turn. At first he faces right.
public class Turns : HeroTest
{
    public Turns()
    {
        Floor(-300, 300);
        Wait(1.5f);
    }

    /// Each press is `key:from-to`, in frames. Returns the last frame in which the hero turned.
    int Play(string presses, Action<int> eachFrame = null)
    {
        var keys = presses.Split(' ').Select(press => press.Split(':', '-')).Select(part => (key: Enum.Parse<KeyCode>(part[0]), from: int.Parse(part[1]), to: int.Parse(part[2]))).ToArray();
        int turned = -1;
        for (int frame = 0; frame < 120; frame++)
        {
            foreach (var (key, from, to) in keys)
                if (frame == from) Press(key);
                else if (frame == to) Release(key);
            eachFrame?.Invoke(frame);
            float before = hero.GetSpriteDirection();
            Wait(1 / 60f);
            if (hero.GetSpriteDirection() != before) turned = frame;
        }
        return turned;
    }

    [Theory]
    [InlineData("a jump in the turn", "A:0-2 Space:2-8", -1, 6)]
    [InlineData("a dash with the push", "A:1-6 LeftShift:1-3", -1, 2)]
    [InlineData("a dash in the turn", "A:0-2 LeftShift:3-5", -1, 4)]
    [InlineData("a tap in a dash", "LeftShift:0-2 A:6-10", -1, 36)]
    [InlineData("a tap in a dash, taken back", "LeftShift:0-2 A:6-10 D:12-16", 1, -1)]
    [InlineData("a tap in a blow that a dash breaks off", "J:0-2 A:3-6 LeftShift:8-10", -1, 9)]
    [InlineData("a tap at the end of a run", "D:0-40 A:40-42", -1, 52)]
    [InlineData("a tap back in a skid", "D:0-40 A:40-43 D:43-46", 1, 59)]
    public void HeLooksTheWayOfTheLastPush(string what, string presses, float way, int byFrame)
    {
        int turned = Play(presses);
        Assert.True(hero.GetSpriteDirection() == way && turned <= byFrame, $"After {what} he looks {hero.GetSpriteDirection()} since frame {turned}");
    }

    [Theory, InlineData(false), InlineData(true)]
    public void LandingOrJumpingNeverDelaysATurn(bool jumps)
    {
        for (int at = 0; at < 24; at++)
        {
            float way = -hero.GetSpriteDirection();
            string back = way < 0 ? "A" : "D";
            hero.SetPosition(new(0, jumps ? 0 : 4, 0));
            int turned = Play(jumps ? $"{back}:10-13 Space:{at}-{at + 2}" : $"{back}:{at}-{at + 3}");
            Assert.True(hero.GetSpriteDirection() == way && turned <= (jumps ? 10 : at) + 9, $"At {at} he looks {hero.GetSpriteDirection()} since frame {turned}");
        }
    }

    [Theory, InlineData("A:0-3", -1), InlineData("A:0-3 D:8-11", 1)]
    public void ATurnInterruptedByAHitIsMadeAfterwards(string presses, float way)
    {
        int turned = Play(presses, frame => { if (frame == 3) hero.AnimatorPlay("Hit"); });
        Assert.Equal((way, way < 0), (hero.GetSpriteDirection(), turned >= 0));
    }
}
