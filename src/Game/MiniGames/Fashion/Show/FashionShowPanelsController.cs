/*
 * Gathers the panels of the show and its apply button in one component, so that helpers and states
 * can reach them through a single reference.
 */
using Game.MiniGames.Fashion.Show.Panels;

namespace Game.MiniGames.Fashion.Show;

sealed class FashionShowPanelsController : Component
{
    public required FashionChangingCategoriesPanel ChangingCategoriesPanel { get; init; }
    public required ChangingChooseItemsPanel ChooseItemsPanel { get; init; }
    public required FashionCharacterPosesPanel FashionCharacterPosesPanel { get; init; }
    public required ApplyButton ApplyButton { get; init; }

    public static FashionShowPanelsController AddTo(Node canvas)
    {
        var apply = ApplyButton.AddTo(canvas);
        // One photographer serves both the categories and the things; the poses panel does without
        // it.
        var photographer = canvas.Add(new DollPhotographer { OnlyInSight = true });
        return canvas.Add(new FashionShowPanelsController
        {
            ChangingCategoriesPanel = FashionChangingCategoriesPanel.AddTo(canvas, photographer),
            ChooseItemsPanel = ChangingChooseItemsPanel.AddTo(canvas, photographer),
            FashionCharacterPosesPanel = FashionCharacterPosesPanel.AddTo(canvas), ApplyButton = apply,
        });
    }
}
