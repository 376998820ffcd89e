public class CollectorTests : GameTest
{
    static byte[] last;

    [Fact]
    public void NoGarbageIsCollectedWhileTheCollectorIsHeldOff()
    {
        GarbageCollector.HoldOff();
        int before = GC.CollectionCount(0);
        Fill(15);
        Assert.Equal(before, GC.CollectionCount(0));

        GarbageCollector.Run();                 // frees memory, as the game does when it loads a level
        Assert.True(GarbageCollector.IsHeldOff);
        before = GC.CollectionCount(0);
        Fill(20);
        Assert.Equal(before, GC.CollectionCount(0));

        Fill(300);
        Assert.NotEqual(before, GC.CollectionCount(0));
        GarbageCollector.Release();
        Assert.False(GarbageCollector.IsHeldOff);
    }

    static void Fill(int megabytes)
    {
        for (int i = 0; i < megabytes * 20; i++) last = new byte[50_000];
    }
}
