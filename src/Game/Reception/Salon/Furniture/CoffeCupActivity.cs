using Game.Reception.Activities;
using Game.Reception.Activities.Items;

namespace Game.Reception.Salon.Furniture;

/// <summary>The drink that the machine has made: a cup, a glass or a bottle. Once used, it is gone.</summary>
public sealed class CoffeCupActivity : ItemActivity
{
    /// <summary>Raised when the drink was drunk or thrown away.</summary>
    public event Action? cupDrinking;

    public void SetCoffeTypeImage(int id, ActivityType type, Picture picture)
    {
        (ActivityType, ID) = (type, id);
        MainSprite!.Picture = picture;
    }

    public override void BreakAction(ActivityTaker? taker)
    {
        if (!isStandedOnTaker) return;
        base.BreakAction(taker);
        if (isThisObject) return;
        Hide();
        cupDrinking?.Invoke();
    }

    public void Hide() => Set(false);

    public void Show() => Set(true);

    void Set(bool on)
    {
        ShowImages(Node, on);
        EnableCollider(on);
    }
}
