using Brondelix.Content;

public class AtlasTests
{
    [Fact]
    public void Drawings_fill_a_page_without_lying_on_one_another()
    {
        const int size = 256;
        var (room, dice, taken) = (new PageRoom(size), new Random(1), new bool[size, size]);
        int area = 0;
        foreach (var (width, height) in Enumerable.Range(0, 200).Select(_ => (dice.Next(4, 70), dice.Next(4, 70))).OrderByDescending(each => each.Item2))
        {
            if (room.Take(width, height) is not { } at) continue;
            for (int i = 0; i < width * height; i++, area++)
            {
                ref bool pixel = ref taken[at.X + i % width, at.Y + i / width];
                Assert.False(pixel);
                pixel = true;
            }
        }
        Assert.InRange(area, 0.9 * size * size, size * size);
    }
}
