using Game.Reception.Hub;

namespace Game.Reception.Roof.Day;

/// <summary>Colours all dolls as the light of the day makes them look.</summary>
/// <param name="light">Has that colour.</param>
/// <param name="others">Those who don't belong to the floor's guests.</param>
sealed class DollsInTheLight(Sprite light, ReceptionController floor, IReadOnlyList<Skeleton> others) : Component
{
    protected override void OnLateUpdate()
    {
        foreach (var doll in floor.dolls) Show(doll.SkinsController.Doll);
        foreach (var doll in others) Show(doll);
    }

    void Show(Skeleton doll) => doll.Tint = light.Tint.WithAlpha(doll.Tint.A);
}
