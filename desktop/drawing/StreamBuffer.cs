using Silk.NET.OpenGL;

namespace Brondelix.Desktop;

/// Memory on the graphics card for data that changes every frame. It is split into sections, which are filled in turn.
/// Before a section is filled again, the graphics card must have drawn its old content. The game only has to wait if the card lags far behind.
sealed unsafe class StreamBuffer(GL gl, BufferTargetARB target)
{
    const int Sections = 4;
    const int WatchedWrites = 1000;             // writes after which the buffer shrinks, if each of them was far smaller than a section
    const ulong LongestWait = 1_000_000_000;    // nanoseconds for which it waits for the graphics card

    readonly nint[] fences = new nint[Sections];
    int sectionSize, section, next;
    int writeCount, longestWrite;

    /// Returns the place of the data in the buffer, in bytes. The buffer must be bound.
    public int Write(void* data, int length)
    {
        if (length == 0) return 0;
        if (length > sectionSize) Resize(length);
        else ShrinkWhenRoomy(length);
        if (next + length > (section + 1) * sectionSize) TakeNextSection();
        int at = next;
        next += length;
        var room = gl.MapBufferRange(target, at, (nuint)length, MapBufferAccessMask.WriteBit | MapBufferAccessMask.UnsynchronizedBit | MapBufferAccessMask.InvalidateRangeBit);
        System.Buffer.MemoryCopy(data, room, length, length);
        gl.UnmapBuffer(target);
        return at;
    }

    void ShrinkWhenRoomy(int length)
    {
        longestWrite = Math.Max(longestWrite, length);
        if (++writeCount < WatchedWrites) return;
        if (longestWrite * 8 < sectionSize) Resize(longestWrite);
        writeCount = longestWrite = 0;
    }

    // The driver keeps the old memory until the graphics card has drawn everything in it.
    void Resize(int length)
    {
        sectionSize = (length * 2 + 1023) / 1024 * 1024;
        gl.BufferData(target, (nuint)(sectionSize * Sections), null, BufferUsageARB.StreamDraw);
        for (int i = 0; i < Sections; i++) DeleteFence(i);
        section = next = writeCount = longestWrite = 0;
    }

    void TakeNextSection()
    {
        fences[section] = gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None);
        section = (section + 1) % Sections;
        next = section * sectionSize;
        if (fences[section] != 0) gl.ClientWaitSync(fences[section], SyncObjectMask.Bit, LongestWait);
        DeleteFence(section);
    }

    void DeleteFence(int which)
    {
        if (fences[which] != 0) gl.DeleteSync(fences[which]);
        fences[which] = 0;
    }
}
