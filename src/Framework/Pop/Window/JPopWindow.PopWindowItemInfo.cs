namespace ROzuredura;

public sealed partial class JPopWindow
{
    /// <summary>What a caller asks for.</summary>
    public sealed class PopWindowItemInfo
    {
        public ButtonType buttonType;
        public string title = "", message = "", subText = "";
        public Sprite? subIcon;
        public bool showCloseButton;
        public string confirmButtonText = "", subButtonText = "";
        public Action? onConfirmButtonClicked, onSubButtonClicked, onCloseButtonClicked;

        /// <summary>None keeps to the window's own view.</summary>
        public JPopWindowItem? customJPopWindowItem;
        public bool canNotCloseWithOtherPopWindow;

        /// <summary>The game cannot go on: no open question holds this window back, and nothing replaces it.</summary>
        public bool isFatal;
        public bool overPopLoading;
        public bool defaultIsConfirmButton = true;
        public string label = "";
        public float remainLifeTime;

        /// <summary>Seconds until the window presses a button by itself; 0 for never.</summary>
        public float lifeTime { get; init => field = remainLifeTime = value; }

        public bool HasCallback => onConfirmButtonClicked != null || onSubButtonClicked != null || onCloseButtonClicked != null;

        public Action? CancelCallback =>
            showCloseButton ? onCloseButtonClicked : buttonType == ButtonType.ButtonTwo ? onSubButtonClicked : onConfirmButtonClicked;
    }
}
