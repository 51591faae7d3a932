namespace Spares.Kit.Rubbing;

/// <summary>A thing in a list of what has to be done: an image whose first child is the done mark.</summary>
public sealed class Part : Component
{
    Image complete = null!;

    public int IndexPartInList { get; private set; }
    public bool IsComplete { get; private set; }

    protected override void OnCreate()
    {
        complete = Node.Children[0].Require<Image>();
        complete.Node.Active = false;
    }

    /// <summary>It stays hidden until it is done.</summary>
    /// <param name="done">What the done mark shows.</param>
    public void Init(int index, Picture done)
    {
        (IndexPartInList, complete.Picture) = (index, done);
        Node.Require<Image>().Enabled = false;
    }

    public void Complete()
    {
        (IsComplete, complete.Node.Active) = (true, true);
        complete.Node.PunchScale(0.3f, 0.4f, 4);
    }
}
