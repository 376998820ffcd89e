namespace Brondelix.Desktop;

/// The textures that were read and aren't on the graphics card yet. Other threads unpack them, the oldest first.
/// `skipped` says how many of a texture's finest mipmap levels are left out.
sealed class TextureUnpacker(Func<Texture, int> skipped)
{
    const int PixelsAtOnce = 12_000_000;    // pixels unpacked at the same time: about three textures of 2048 x 2048. Each pixel takes 5.3 bytes, mipmaps included

    readonly List<Texture> waiting = new();
    readonly Dictionary<Texture, Task<UnpackedTexture>> tasks = new(ReferenceEqualityComparer.Instance);

    public bool IsEmpty => waiting.Count == 0;

    public bool Holds(Texture texture) => waiting.Contains(texture);

    /// The next texture to upload; null when there is none, or when it isn't unpacked yet and `waits` is off.
    public Texture? Next(bool waits) => !IsEmpty && (waits || tasks[waiting[0]].IsCompleted) ? waiting[0] : null;

    public void Add(Texture texture)
    {
        waiting.Add(texture);
        UnpackMore();
    }

    /// Waits until the texture is unpacked, or unpacks it now.
    public UnpackedTexture TakeUnpacked(Texture texture)
    {
        var unpacked = Remove(texture)?.Result;
        if (unpacked?.SkippedMipLevels == skipped(texture)) return unpacked;
        unpacked?.Dispose();                // it was unpacked for another window size, and has the wrong number of mipmap levels
        return new(texture, skipped(texture));
    }

    public void Forget(Texture texture) => Remove(texture)?.ContinueWith(work => work.Result.Dispose());

    Task<UnpackedTexture>? Remove(Texture texture)
    {
        waiting.RemoveAll(each => ReferenceEquals(each, texture));
        tasks.Remove(texture, out var work);
        UnpackMore();
        return work;
    }

    void UnpackMore()
    {
        int room = PixelsAtOnce;
        foreach (var texture in waiting)
        {
            if (room <= 0) break;
            int without = skipped(texture);
            room -= texture.Width * texture.Height >> 2 * without;
            if (!tasks.ContainsKey(texture)) tasks[texture] = Task.Run(() => new UnpackedTexture(texture, without));
        }
    }
}
