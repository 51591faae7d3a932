using Game.Reception.Hub;

namespace Game.Reception.Roof.Day;

/// <summary>Gives all dolls the colour that the light of the day makes them have.</summary>
/// <param name="light">The sprite whose colour the dolls take.</param>
/// <param name="others">Further figures on the roof, who aren't guests of the floor.</param>
sealed class DollsInTheLight(Sprite light, ReceptionController floor, IReadOnlyList<Skeleton> others) : Component
{
    protected override void OnLateUpdate()
    {
        foreach (var doll in floor.dolls) Show(doll.SkinsController.Doll);
        foreach (var doll in others) Show(doll);
    }

    void Show(Skeleton doll) => doll.Tint = light.Tint.WithAlpha(doll.Tint.A);
}
