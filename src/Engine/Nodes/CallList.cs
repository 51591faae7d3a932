namespace Engine.Nodes;

/// <summary>The components that get one kind of callback each frame. Members may come and go while it runs.</summary>
sealed class CallList(Action<Component> call, string name)
{
    readonly List<Component?> members = [];
    bool hasGaps;

    public void Add(Component component) => members.Add(component);

    public void Remove(Component component)
    {
        var at = members.IndexOf(component);
        if (at < 0) return;
        members[at] = null;
        hasGaps = true;
    }

    /// <summary>Calls all members. One that joins meanwhile is first called in the next run.</summary>
    public void Run()
    {
        var count = members.Count;
        for (var i = 0; i < count; i++)
            if (members[i] is { } component) Guard.Call(component, call, name);
        if (!hasGaps) return;
        members.RemoveAll(member => member == null);
        hasGaps = false;
    }
}
