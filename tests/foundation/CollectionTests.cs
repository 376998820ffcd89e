public class CollectionTests : GameTest
{
    [Fact]
    public void Destroyed_objects_count_as_null()
    {
        SceneObject gone = new("gone"), here = new("here");
        EngineObject.DestroyNow(gone);
        var things = new List<SceneObject> { null, gone, here };
        Assert.False(things.ContainsCustom(gone) || things.ContainsCustom(null));
        Assert.Same(here, things.FirstCustom());
        Assert.Equal([here], things.RemoveNull());
    }

    [Fact]
    public void Sorts_by_key_in_place()
    {
        (string name, float key)[] all = [("a", 2), ("b", 1), ("c", 1), ("d", 3)];
        Assert.Equal("bcad", string.Concat(all.OrderByCustom(x => x.key).Select(x => x.name)));
        var down = new List<float> { 1, 3, 1, 2 };
        down.OrderByDescendingCustom(x => x);
        Assert.Equal([3, 2, 1, 1], down);
        Assert.Equal((2, 0, 0), (down.MinIndexCustom(x => x), down.MaxIndexCustom(x => x), new float[0].MinIndexCustom(x => x)));
        Assert.Equal(float.MaxValue, new List<int>().MinCustom(x => x));
    }

    [Fact]
    public void Lists_and_arrays_change_as_asked()
    {
        var list = new List<int> { 1, 2, 2, 3, 2 };
        list.RemoveFrom(new List<int> { 2, 2, 9 });
        Assert.Equal([1, 3, 2], list);
        list.Resize(2);
        list.Resize(4, 7);
        Assert.Equal([1, 3, 7, 7], list);

        int[] array = [1, 2, 3];
        TavikUtility.RemoveAt(array, 0);
        Assert.Equal([2, 3, 3], array);
        TavikUtility.RemoveAt(ref array, 2);
        Assert.Equal([2, 3], array);

        App.Arguments = ["-scene", "a", "-scene", "b", "-fast"];
        Assert.Equal(("a", "", ""), (TavikUtility.GetCmdArgument("-scene"), TavikUtility.GetCmdArgument("-fast"), TavikUtility.GetCmdArgument("-slow")));
    }

    [Fact]
    public void Arrays_keyed_by_an_enumeration_keep_their_values()
    {
        var own = new object();
        var filled = TavikUtility.CheckAndFillEnumKeyedArray([own], typeof(PlayerSubType));
        Assert.Equal(4, filled.Length);
        Assert.Same(own, filled[0]);
        Assert.DoesNotContain(null, filled);
        Assert.Null(TavikUtility.CheckEnumKeyedArray(filled, typeof(int)));
    }

    [Fact]
    public void Small_maps_are_two_lists()
    {
        var small = new SerializableStringIntDictionary { ["a"] = 1, ["b"] = 2 };
        small["a"] = 3;
        Assert.True(small.Remove("b") && !small.Remove("b") && small.TryGetValue("a", out int a) && a == 3);
        Assert.Throws<KeyNotFoundException>(() => small["b"]);
    }

    [Fact]
    public void A_pool_of_plain_objects_never_runs_out()
    {
        var pool = new ClassPool<List<int>>(1);
        var first = pool.GetNextAvailable();
        var second = pool.GetNextAvailable();
        Assert.NotSame(first, second);
        pool.PutBackAvailable(first);
        pool.PutBackAvailable(first);
        Assert.Same(first, pool.GetNextAvailable());
        Assert.NotSame(first, pool.GetNextAvailable());
    }
}
