using Game.Reception.Activities.Fixtures;

namespace Game.Reception.Dolls;

/// <summary>Shows how far a doll is with what it does, and tells the doll when it is done. Lies on a <see cref="FillIndicator"/>.</summary>
public sealed class AvatarCompleteIndicatorEffect : Component
{
    float fillTime;
    float? usual;

    FillIndicator Bar => field ??= Node.Require<FillIndicator>();

    public void Show(bool show) => Node.Active = show;

    public void SetFillTime(float time) => fillTime = time;

    public void StartFill()
    {
        Node.KillTweens();
        KeepClearOfSellers();
        Bar.DoValue(1, fillTime).With(Ease.Linear).OnDone(() =>
        {
            StopFill();
            Node.GetInParents<PersonageController>()!.OnCompleteIndicatorFinished(true);
        });
    }

    /// <summary>Moves the bar up if it would lie on the face of a seller behind the doll.</summary>
    void KeepClearOfSellers()
    {
        usual ??= Node.Y;
        Node.Y = usual.Value;
        foreach (var seller in Node.Scene!.Root.AllBelow<Seller>())
            if (seller.Face.Overlaps(Bar.Area)) Node.Y += seller.Face.Max.Y - Bar.Area.Min.Y;
    }

    /// <summary>Empties and hides the bar. The doll isn't told that it is done.</summary>
    public void StopFill()
    {
        Node.KillTweens();
        Bar.NormalizedValue = 0;
        Show(false);
    }
}
