/*
 * Both ways of moving the row, arrow clicks and dragging, end in GoTo, which keeps the goal
 * between LeftXBorder and RightXBorder and glides there. ResetScroller sets the left limit at the
 * start and has to run again when the number of saved dolls changes.
 */
namespace Common.Characters.Customing;

/// <summary>Moves the row of characters, by its buttons or after the finger.</summary>
public sealed class CharactersScroll : Component
{
    const float Step = 4, Seconds = 1;

    /// <summary>The range of doll numbers that count for the row's length.</summary>
    const int fromIndex = 0, toIndex = 30;

    Tween? way;
    float startPos, startX;
    bool isTap;

    /// <summary>Where the row stands, or glides to.</summary>
    float goal;

    public required Button Left { get; init; }
    public required Button Right { get; init; }
    public float RightXBorder { get; init; }
    public float LeftXBorder { get; private set; }

    protected override void OnCreate()
    {
        Left.StepsOn = Right.StepsOn = true;
        Left.Clicked += () => MoveScroll(isLeft: true);
        Right.Clicked += () => MoveScroll(isLeft: false);
    }

    protected override void OnStart() => ResetScroller();

    public void ResetScroller()
    {
        var dolls = SaveManager.GetSkinCountInInterval(fromIndex, toIndex);
        // More dolls let the row go further left: up to 3 give -5, 4 give -11, 10 give -35.
        LeftXBorder = dolls <= 3 ? -5 : 5 - 4 * dolls;
    }

    public void MoveScroll(bool isLeft)
    {
        // Counts from the goal, not from the node, so quick clicks add up during a glide. With
        // limits -5 and 0, a first step right aims at -4 and keeps both arrows; the second aims at
        // -8, stops at -5 and hides the right one.
        var target = goal + (isLeft ? Step : -Step);
        Left.Node.Active = target < RightXBorder;
        Right.Node.Active = target > LeftXBorder;
        GoTo(target);
    }

    protected override void OnPhysicsStep()
    {
        var wasTap = isTap;
        isTap = Pointer.IsDown && !Pointer.IsOnInterface;
        if (!isTap) return;
        var finger = Camera.Main!.ToWorld(Pointer.Position).X;
        // The first step of a touch only notes where finger and row are; later steps move the row
        // by the finger's distance from there.
        if (!wasTap) (startPos, startX) = (finger, Node.X);
        else if (finger != startPos) GoTo(startX + finger - startPos);
    }

    void GoTo(float x)
    {
        // Ends the glide under way, or two would pull at the row at once.
        way?.Kill();
        goal = Math.Clamp(x, LeftXBorder, RightXBorder);
        way = Node.MoveXTo(goal, Seconds);
    }
}
