using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Knows which colliders touch, and tells the game what has changed since the last step.
internal sealed class Meetings
{
    enum News { Enter, Stay, Exit }

    readonly List<(Meeting Meeting, News News)> reports = new();
    readonly Queue<(Component To, Meeting Meeting, Collider Own, News News)> letters = new(16);
    readonly Stack<Meeting> spare = new();

    /// The oldest comes first.
    public List<Meeting> All { get; } = new();

    public static Meeting? Find(Collider a, Collider b, bool isTrigger)
    {
        var fewer = a.meetings.Count <= b.meetings.Count ? a.meetings : b.meetings;
        foreach (var meeting in CollectionsMarshal.AsSpan(fewer))
        {
            bool isPair = ReferenceEquals(meeting.A, a) ? ReferenceEquals(meeting.B, b) : ReferenceEquals(meeting.A, b) && ReferenceEquals(meeting.B, a);
            if (isPair && meeting.IsTrigger == isTrigger) return meeting;
        }
        return null;
    }

    /// Notes that the two touch in this step.
    public Meeting Meet(Collider a, Collider b, bool isTrigger, int step)
    {
        if (Find(a, b, isTrigger) is { } known)
        {
            known.LastAt = step;
            return known;
        }
        return Begin(a, b, isTrigger, step);
    }

    public Meeting Begin(Collider a, Collider b, bool isTrigger, int step)
    {
        var meeting = spare.Count > 0 ? spare.Pop() : new();
        meeting.Begin(a, b, isTrigger, step);
        All.Add(meeting);
        a.meetings.Add(meeting);
        b.meetings.Add(meeting);
        return meeting;
    }

    /// Compares this step with the last one and collects the news.
    public void Compare(int step)
    {
        int kept = 0;
        for (int i = 0; i < All.Count; i++)
        {
            var meeting = All[i];
            if (meeting.LastAt != step && !meeting.GoesOnAtRest(step))
            {
                reports.Add((meeting, News.Exit));
                meeting.HasParted = true;
                meeting.A.meetings.Remove(meeting);
                meeting.B.meetings.Remove(meeting);
                continue;
            }
            if (meeting.IsBroken)
            {
                reports.Add((meeting, News.Exit));
                meeting.IsBroken = false;
                meeting.MetAt = step;
            }
            meeting.IsOpen = false;
            if (meeting.MetAt == step) reports.Add((meeting, News.Enter));
            else if (meeting.HasStayListener) reports.Add((meeting, News.Stay));
            All[kept++] = meeting;
        }
        All.RemoveRange(kept, All.Count - kept);
    }

    /// Tells both sides. Hooks may change anything, so all news was collected before.
    public void Report()
    {
        for (int i = 0; i < reports.Count; i++) Tell(reports[i].Meeting, reports[i].News);
        foreach (var (meeting, _) in reports)
        {
            if (!meeting.HasParted) continue;
            meeting.Forget();
            spare.Push(meeting);
        }
        reports.Clear();
    }

    /// Called when a collider is about to be destroyed: the other side is told while everything can still be read.
    public void End(Collider collider)
    {
        for (int i = collider.meetings.Count - 1; i >= 0; i--)
        {
            if (i >= collider.meetings.Count) continue;
            var meeting = collider.meetings[i];
            meeting.LastAt = -1;
            Tell(meeting, News.Exit);
        }
    }

    // An object that was never told of a meeting isn't told of its end. If a hook causes more news, that is told after the news
    // already waiting, but before the hook returns. So nobody gets an exit before its enter.
    void Tell(Meeting meeting, News news)
    {
        if (news == News.Exit)
        {
            if (!meeting.IsTold) return;
            meeting.IsTold = false;
        }
        else
        {
            if (meeting.IsBroken || meeting.LastAt < 0) return;
            if (news == News.Enter) meeting.IsTold = true;
        }
        Address(meeting, meeting.A, news);
        Address(meeting, meeting.B, news);
        while (letters.TryDequeue(out var letter))
            if (letter.To.Object.InPlay && !letter.To.IsGone) Call(letter.To, letter.Meeting.IsTrigger, letter.News, new(letter.Meeting, letter.Own));
    }

    void Address(Meeting meeting, Collider own, News news)
    {
        var listener = own.Object;
        var mover = own.Body is { } body ? body.Object : listener;
        Address(meeting, own, news, listener);
        if (!ReferenceEquals(mover, listener)) Address(meeting, own, news, mover);
    }

    void Address(Meeting meeting, Collider own, News news, SceneObject listener)
    {
        var wanted = news == News.Stay ? Hooks.ContactStays : Hooks.Contacts;
        if ((listener.Hears & wanted) == 0 || news == News.Stay && listener.Rests) return;
        foreach (var component in listener.components)
            if ((component.Hooks.Has & wanted) != 0 && component.Woken) letters.Enqueue((component, meeting, own, news));
    }

    static void Call(Component component, bool isTrigger, News news, in Contact contact)
    {
        var before = Running.Enter(component);
        try
        {
            switch (news)
            {
                case News.Enter when isTrigger: component.OnTriggerEnter(contact); break;
                case News.Stay when isTrigger: component.OnTriggerStay(contact); break;
                case News.Exit when isTrigger: component.OnTriggerExit(contact); break;
                case News.Enter: component.OnCollisionEnter(contact); break;
                case News.Stay: component.OnCollisionStay(contact); break;
                case News.Exit: component.OnCollisionExit(contact); break;
            }
        }
        catch (Exception error) { Log.Exception(error, component); }
        finally { Running.Leave(before); }
    }
}
