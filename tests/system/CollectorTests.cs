public class CollectorTests : GameTest
{
    static byte[] last;

    [Fact]
    public void NothingIsCollectedWhileItIsHeldOff()
    {
        Collector.HoldOff();
        int before = GC.CollectionCount(0);
        Fill(15);
        Assert.Equal(before, GC.CollectionCount(0));

        Collector.Run();                        // a load in between renews the room
        Assert.True(Collector.IsHeldOff);
        before = GC.CollectionCount(0);
        Fill(20);
        Assert.Equal(before, GC.CollectionCount(0));

        Fill(300);
        Assert.NotEqual(before, GC.CollectionCount(0));
        Collector.Release();
        Assert.False(Collector.IsHeldOff);
    }

    static void Fill(int megabytes)
    {
        for (int i = 0; i < megabytes * 20; i++) last = new byte[50_000];
    }
}
