namespace Spares.Kit.Rubbing;

/// <summary>An entry in a list of tasks: an image whose first child is the done mark.</summary>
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

    /// <summary>Sets the entry up. The done mark stays hidden until the task is done.</summary>
    /// <param name="done">The picture of the done mark.</param>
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
