/// Heroes who run and jump allocate no memory, so no garbage collection interrupts the game.
public class Garbage : BodyTest
{
    [Fact]
    public void RunningAndJumpingAllocatesNothing()
    {
        Floor(-500, 500);
        void Play()
        {
            for (int i = 0; i < 120; i++)
            {
                Stick(i < 60 ? 1 : -1);
                hero.inputHandler.SetInputValue(InputType.jump, i % 60 == 10);
                GameLoop.RunFrame(Clock.Step);
            }
        }
        Play();
        Play();
        Assert.Equal(0, Allocated.By(Play));
    }
}
