/// Heroes who float, fly or are small allocate no memory while they are steered.
public class FormGarbage : YardTest
{
    [Theory]
    [InlineData(Rasko, "Clocks", 20), InlineData(Borrak, "Fizz", 7), InlineData(Pellwin, "Seedlings", 8)]
    public void SteeringAllocatesNothing(int who, string station, float ahead)
    {
        Enter(who, station, ahead);
        GameLoop.RunFor(1.5);
        if (station == "Fizz") Tap(KeyCode.L);
        GameLoop.RunFor(3);
        Steer();
        Assert.Equal(0, Allocated.By(Steer));
    }

    static void Steer()
    {
        Tap(KeyCode.D, 0.3);
        Tap(KeyCode.A, 0.3);
    }
}
